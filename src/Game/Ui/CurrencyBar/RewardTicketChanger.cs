namespace Game;

/// <summary>On the film icon of a button: it turns into the ticket icon as long as the player holds a ticket that would pay.</summary>
public sealed class RewardTicketChanger : Component, ILateStep
{
    /// <summary>The one on its node, unless set.</summary>
    public Image? adImage;

    /// <summary>The currency's own, unless set.</summary>
    public IPicture? rewardTicketSprite;

    public TweenAnimationInfo scaleAnimationInfo = new() { duration = 0.15f, ease = Ease.InQuad, isNeedIgnoreTimeScale = true };

    /// <summary>The ticket has a size of its own: so many times the icon's.</summary>
    public bool isRewriteRewardTicketScale;
    public float rewriteScale = 1.2f;

    /// <summary>Says that there is no advertisement: of no interest to whoever holds a ticket.</summary>
    public Node? noRewardAvailableDisableContainer;

    private IPicture? defaultSprite;
    private Vector3 originalScale;

    private bool ShowsTicket => adImage!.Picture == rewardTicketSprite;
    private Vector3 WantedScale => ShowsTicket && isRewriteRewardTicketScale ? originalScale * rewriteScale : originalScale;

    protected override void Wake()
    {
        adImage ??= Node.Need<Image>();
        rewardTicketSprite ??= CommonObjectsData.GetCurrencyData(CurrencyType.RewardTicket).mainIcon;
        defaultSprite = adImage.Picture;
        originalScale = Node.LocalScale.X == 0 ? Vector3.One : Node.LocalScale;
    }

    protected override void Enable()
    {
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyChanged;
        UpdateSprite();
        Node.LocalScale = WantedScale;
    }

    protected override void Disable()
    {
        CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyChanged;
        Tweens.Kill(this);
    }

    void ILateStep.LateStep()
    {
        if (!ShowsTicket)
            return;
        noRewardAvailableDisableContainer?.IsOn = false;
        adImage!.IsOn = true;
    }

    private void CurrencyChanged(CurrencyType type, int amount)
    {
        if (type != CurrencyType.RewardTicket || !(ShowsTicket ? amount == 0 : amount > 0))
            return;
        Tweens.Kill(this);
        ScaleTo(Vector3.Zero).OnDone(this, static icon =>
        {
            icon.UpdateSprite();
            icon.ScaleTo(icon.WantedScale);
        });
    }

    private void UpdateSprite() =>
        adImage!.Picture = CurrencyManager.GetCurrency(CurrencyType.RewardTicket, AddingType.Prefs) > 0 ? rewardTicketSprite : defaultSprite;

    private Tween ScaleTo(Vector3 scale) => scaleAnimationInfo.Setup(Node.ScaleTo(scale, scaleAnimationInfo.Duration), (object)this);
}
