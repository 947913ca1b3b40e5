namespace Game;

/// <summary>Switches between fine and fast pictures.</summary>
public sealed class QualitySettingsButton : CustomButton
{
    /// <summary>Its first picture means high quality.</summary>
    public ChangeImageButtonComponent? changeImageButtonComponent;

    protected override void Wake()
    {
        base.Wake();
        changeImageButtonComponent?.ChangeImage(QualitySettingsManager.GetCurrentQualityLevelType() == QualityLevelType.High);
        OnClick += static _ => SwitchQuality();
    }

    /// <summary>Saved, as each scene begins with the saved one.</summary>
    private static void SwitchQuality()
    {
        var isHigh = QualitySettingsManager.GetCurrentQualityLevelType() == QualityLevelType.High;
        SaveManager.QualitySettingLevelType = isHigh ? QualityLevelType.Medium : QualityLevelType.High;
        QualitySettingsManager.TrySetQualityLevel(SaveManager.QualitySettingLevelType);
    }
}
