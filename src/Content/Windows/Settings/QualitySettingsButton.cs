namespace Content;

/// <summary>Goes through the qualities, from the finest pictures to the fastest, and begins again.</summary>
public sealed class QualitySettingsButton : CustomButton
{
    /// <summary>What shows that a quality is chosen.</summary>
    public Dictionary<QualityLevelType, Node> choices = [];

    protected override void Wake()
    {
        base.Wake();
        ShowChoice();
        OnClick += _ => GoOn();
    }

    /// <summary>Saved, as each scene begins with the saved one.</summary>
    private void GoOn()
    {
        SaveManager.QualitySettingLevelType = QualitySettingsManager.GetCurrentQualityLevelType() switch
        {
            QualityLevelType.High => QualityLevelType.Medium,
            QualityLevelType.Medium => QualityLevelType.Low,
            _ => QualityLevelType.High,
        };
        QualitySettingsManager.TrySetQualityLevel(SaveManager.QualitySettingLevelType);
        ShowChoice();
    }

    private void ShowChoice()
    {
        foreach (var (quality, sign) in choices)
            sign.IsOn = quality == QualitySettingsManager.GetCurrentQualityLevelType();
    }
}
