namespace Content;

/// <summary>What the game itself does at each quality level of the engine.</summary>
public static class QualityLevels
{
    public static readonly QualitySettingsDatabase Shipped = new()
    {
        qualitySettingsInfo =
        [
            new() { qualityLevelType = QualityLevelType.Low, particleAmountMultiply = 0.5f, isCanEnableCameraDepth = false },
            new() { qualityLevelType = QualityLevelType.Medium, particleAmountMultiply = 0.75f },
            new() { qualityLevelType = QualityLevelType.High },
        ],
    };
}
