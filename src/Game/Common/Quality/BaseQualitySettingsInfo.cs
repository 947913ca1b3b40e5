namespace Game;

/// <summary>What the game itself does at a quality level.</summary>
public class BaseQualitySettingsInfo
{
    public QualityLevelType qualityLevelType;

    /// <summary>Share of the particles that optimised effects keep.</summary>
    public float particleAmountMultiply = 1;
}
