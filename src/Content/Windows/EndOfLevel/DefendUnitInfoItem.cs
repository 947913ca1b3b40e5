namespace Content;

/// <summary>A kind of tower and its share of the damage, which fills up.</summary>
public sealed class DefendUnitInfoItem : Component
{
    public required Image icon;
    public required Label unitName, percentText;
    public required Image damageFillingImage;
    public required BaseAnimation showHideAnimation;
    public TweenAnimationInfo fillDamageAnimationInfo = new() { duration = 0.6f };

    /// <summary>Crowns the best one.</summary>
    public BaseAnimation? showMvpAnimation;

    /// <summary>Rides on the edge of what is filled, from the left end of <see cref="fillingStripParent"/>.</summary>
    public Rect? fillingStripTransform, fillingStripParent;

    private float share;

    /// <param name="delay">seconds of game time</param>
    public void Initialize(float delay, TowerUnitType unitType, int damagePercent, bool isMvp)
    {
        var data = CommonObjectsData.GetUpgradedUnitData(unitType);
        icon.Picture = data.UnitSprite;
        unitName.Text = data.UnitName;
        share = damagePercent / 100f;
        ShowShare(0);
        Tweens.Delay(delay, this, static item => item.Show()).LinkTo(Node);
        if (isMvp && showMvpAnimation is not null)
            Tweens.Delay(delay, showMvpAnimation, static crown => crown.Show()).LinkTo(Node);
    }

    private void Show()
    {
        showHideAnimation.Show();
        fillDamageAnimationInfo.Setup(
            Tweens.Value(this, 0f, share, fillDamageAnimationInfo.Duration, static (item, value) => item.ShowShare(value)), Node);
    }

    private void ShowShare(float value)
    {
        damageFillingImage.Fill = value;
        percentText.Text = Percentage.Text(value);
        if (fillingStripParent is not null)
            fillingStripTransform?.X = fillingStripParent.Size.X * value;
    }
}
