namespace Content;

/// <summary>Is paid for with an advertisement. Between two of them it says how long it rests.</summary>
public sealed class AdsButton : BuyPackageButton
{
    private const float TimePercent = 140;
    private const TimeConvert Units = TimeConvert.Hours | TimeConvert.Minutes | TimeConvert.Seconds;

    /// <summary>Says "available in" before the time.</summary>
    public bool useAvailableInText;
    public required Node lockedTextsParent, freeTextParent;

    public void EnableLockedText(bool isEnabled)
    {
        lockedTextsParent.IsOn = isEnabled;
        freeTextParent.IsOn = !isEnabled;
    }

    public void SetSecondTimerText(TimeSpan span) =>
        text?.Text = useAvailableInText ? LocalizedTexts.GetAvailableInTime(span, TimePercent, Units) : span.ToTimeFormat(Units);
}
