namespace Content;

/// <summary>
/// A place on the squad field. As it is authored it looks locked: one that a rank has opened keeps that look until the player has seen it open.
/// </summary>
public sealed class CardVisualUnitPlace : Component, ITranslated
{
    /// <summary>The soldier who stands here.</summary>
    public static event Action<CardVisualUnitPlace>? OnUnitGrabbed;

    /// <summary>The rank that opens it next.</summary>
    public required Label needText, rankText;
    public required Image rankIcon;

    /// <summary>All that lies on the ground here.</summary>
    public required Group placeCanvasGroup;
    public required Image lockIcon;
    public required Painted blackoutImage;

    public required CustomButton unlockPlaceButton;
    public required BaseAnimation showButtonBackgroundAnimation;
    public required Label priceText;
    public required Image priceCurrencyImage;

    public required BaseAnimation highlightEmptyPlaceAnimation;
    public required Painted highlightImage;
    public TweenAnimationInfo blinkAnimationInfo = new(0.5f, 0) { ease = Ease.InOutSine };
    public Colour blinkTargetColor = Colour.White;

    public required EffectHandler selectedEffect;
    public required BaseAnimation showHideLevelAnimation;
    public required Label levelText;

    /// <summary>When the place has opened.</summary>
    public EffectGenerationInfo openingEffectInfo = new();

    /// <summary>Seconds.</summary>
    public float fadeDelay = 0.4f, fadeDuration = 1;

    private Tween blinkTween;

    static CardVisualUnitPlace() => App.AtReset(static () => OnUnitGrabbed = null);

    public event Action<CardVisualUnitPlace>? OnUnlockButtonClicked;

    public CardVisualUnit? CardVisualUnit { get; private set; }
    public bool IsEmpty => CardVisualUnit is null;
    public bool IsLocked { get; private set; }
    public bool IsSelected { get; private set; }

    /// <summary>Somebody who comes into being here.</summary>
    public void SetContent(CardVisualUnit unit, bool isByInitialize)
    {
        Take(unit);
        if (isByInitialize)
            return;
        unit.Node.LocalScale = Vector3.Zero;
        unit.Show();
    }

    /// <summary>Somebody who comes from another place. He keeps where he is, and has to be moved.</summary>
    public void SetUnit(CardVisualUnit unit)
    {
        Take(unit);
        unit.Node.SetParent(Node);
    }

    public void Clear()
    {
        if (CardVisualUnit is not { } unit)
            return;
        unit.OnKilled -= CardVisualUnit_OnKilled;
        unit.OnGrabbed -= CardVisualUnit_OnGrabbed;
        unit.OnUpgraded -= CardVisualUnit_OnUpgraded;
        CardVisualUnit = null;
    }

    public void Select()
    {
        PlaySelectedEffect();
        ShowLevelText();
        if (CardVisualUnit is null)
            return;
        CardVisualUnit_OnUpgraded(CardVisualUnit.Level);
        IsSelected = true;
    }

    public void Unselect()
    {
        StopSelectedEffect();
        HideLevelText();
        IsSelected = false;
    }

    public void Lock()
    {
        IsLocked = true;
        EnableRankLook(false);
        lockIcon.IsOn = blackoutImage.IsOn = true;
    }

    public void Unlock()
    {
        IsLocked = false;
        EnableRankLook(false);
        lockIcon.IsOn = blackoutImage.IsOn = false;
        placeCanvasGroup.Alpha = 1;
    }

    /// <summary>Says which rank opens it.</summary>
    public void EnableRankView(IPicture? rankSprite)
    {
        EnableRankLook(true);
        rankIcon.Picture = rankSprite;
        lockIcon.IsOn = false;
        blackoutImage.IsOn = true;
    }

    public void SetButtonInfo(CurrencyType currencyType, int amount)
    {
        priceCurrencyImage.Picture = CommonObjectsData.GetCurrencyData(currencyType).mainIcon;
        priceText.Text = Amount.Text(amount);
    }

    public void ShowButton(bool isNeedUnlock)
    {
        showButtonBackgroundAnimation.Show();
        unlockPlaceButton.Show(isNeedUnlock: isNeedUnlock);
    }

    public void HideButton(bool isImmediate)
    {
        showButtonBackgroundAnimation.Hide(isImmediate);
        unlockPlaceButton.Hide(isImmediate);
    }

    public void LockButton() => unlockPlaceButton.Lock();

    public void UnlockButton() => unlockPlaceButton.Unlock();

    /// <summary>The place opens before the player's eyes.</summary>
    /// <param name="callback">It stays locked until then.</param>
    public void Fade(Action callback, IPicture? rankSprite)
    {
        if (rankSprite is not null)
            rankIcon.Picture = rankSprite;
        Tweens.Sequence().Interval(fadeDelay).Append(placeCanvasGroup.FadeTo(0, fadeDuration)).Call(() =>
        {
            openingEffectInfo.CreateAndPlayEffect();
            callback();
        }).LinkTo(Node);
    }

    /// <summary>Blinks while a card looks for its place.</summary>
    public void Highlight(bool needHighlight)
    {
        if (needHighlight)
        {
            highlightEmptyPlaceAnimation.Show(callback: Blink);
            return;
        }
        highlightEmptyPlaceAnimation.Hide();
        blinkTween.Pause();
    }

    public void ShowLevelText() => showHideLevelAnimation.Show();

    public void HideLevelText() => showHideLevelAnimation.Hide();

    public void Translate()
    {
        if (CardVisualUnit is not null)
            CardVisualUnit_OnUpgraded(CardVisualUnit.Level);
    }

    public void PlaySelectedEffect()
    {
        selectedEffect.Node.IsOn = true;
        selectedEffect.PlayLoopingEffect(true);
    }

    public void StopSelectedEffect()
    {
        selectedEffect.StopEffect(isImmediate: true);
        selectedEffect.Node.IsOn = false;
    }

    /// <summary>Of the highlight, on the ground.</summary>
    public void GetCornerPositions(out Vector3 leftDown, out Vector3 leftUp, out Vector3 rightDown, out Vector3 rightUp)
    {
        var highlight = highlightImage.Rect;
        leftDown = highlight.PointAt(Spot.BottomLeft);
        leftUp = highlight.PointAt(Spot.TopLeft);
        rightDown = highlight.PointAt(Spot.BottomRight);
        rightUp = highlight.PointAt(Spot.TopRight);
    }

    protected override void Wake() => unlockPlaceButton.OnClick += UnlockPlaceButton_OnClick;

    protected override void Destroyed() => Clear();

    private void Take(CardVisualUnit unit)
    {
        Clear();
        CardVisualUnit = unit;
        unit.OnKilled += CardVisualUnit_OnKilled;
        unit.OnGrabbed += CardVisualUnit_OnGrabbed;
        unit.OnUpgraded += CardVisualUnit_OnUpgraded;
    }

    private void EnableRankLook(bool isOn) => needText.IsOn = rankText.IsOn = rankIcon.IsOn = isOn;

    private void Blink()
    {
        if (blinkTween.IsActive)
            blinkTween.Restart();
        else
            blinkTween = blinkAnimationInfo.Setup(highlightImage.ColourTo(blinkTargetColor, blinkAnimationInfo.Duration), Node)
                .SetLoops(Tweens.Endless, Loop.BackAndForth).Keep();
    }

    private void UnlockPlaceButton_OnClick(CustomButton button)
    {
        OnUnlockButtonClicked?.Invoke(this);
        HideButton(false);
    }

    private void CardVisualUnit_OnKilled(CardVisualUnit unit) => Clear();

    private void CardVisualUnit_OnGrabbed() => OnUnitGrabbed?.Invoke(this);

    private void CardVisualUnit_OnUpgraded(int level) => levelText.Text = LocalizedTexts.GetLevelText(level);
}
