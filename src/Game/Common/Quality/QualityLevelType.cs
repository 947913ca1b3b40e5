/*
 * Names quality levels, and QualitySettingsManager matches these names with the engine's, capitals
 * included.
 */
namespace Game;

public enum QualityLevelType
{
    None = 0,
    Low = 5,
    Medium = 10,
    High = 15,
}
