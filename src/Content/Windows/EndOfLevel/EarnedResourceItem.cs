namespace Content;

/// <summary>How much of one currency the level brought.</summary>
public sealed class EarnedResourceItem : Component
{
    public required Image currencyIcon;
    public required Label currencyCountText;
    public bool isCountPlusPrefix;

    /// <summary>In which the number runs up.</summary>
    public TweenAnimationInfo countAnimationInfo = new() { duration = 0.7f, isNeedIgnoreTimeScale = true };

    public void Initialize(CurrencyValue value) => Initialize(value.currencyType, value.currencyValue);

    public void Initialize(CurrencyType type, int count)
    {
        currencyIcon.Picture = CommonObjectsData.GetCurrencyData(type).mainIcon;
        Write(0);
        countAnimationInfo.Setup(Tweens.Value(this, 0f, count, countAnimationInfo.Duration, static (item, value) => item.Write((int)value)), Node);
    }

    private void Write(int count) => currencyCountText.Text = (isCountPlusPrefix ? "+" : "") + Amount.Text(count);
}
