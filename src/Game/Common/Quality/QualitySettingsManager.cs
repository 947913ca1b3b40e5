/*
 * Translates between the engine's level indices and QualityLevelType by name, and keeps the list
 * of those who adapt. TrySetQualityLevel switches the engine first and then tells the subscribers,
 * so they already find the new level in force. Subscribing tells nobody the present level:
 * QualityOptimiser asks for it itself when it wakes.
 */
namespace Game;

/// <summary>Names the engine's quality levels, switches them, and tells everybody who adapts to them.</summary>
public static class QualitySettingsManager
{
    private static readonly List<IQualityOptimiser> qualityOptimisers = new(100);

    /// <summary>
    /// The list is static, so without this its subscribers would outlast a reset.
    /// </summary>
    static QualitySettingsManager() => App.AtReset(qualityOptimisers.Clear);

    public static IReadOnlyList<IQualityOptimiser> QualityOptimisers => qualityOptimisers;
    public static IReadOnlyList<QualityLevelType> QualityEnums { get; } = Enum.GetValues<QualityLevelType>();
    public static IReadOnlyList<string> QualityNames { get; } = [.. Quality.Levels.Select(static level => level.Name)];

    public static QualityLevelType GetCurrentQualityLevelType() => QualityLevelIndexToQualityLevelType(Quality.Index);

    /// <summary>High for a level whose name says nothing.</summary>
    public static QualityLevelType QualityLevelIndexToQualityLevelType(int index) =>
        Enum.TryParse<QualityLevelType>(QualityNames[index], out var type) ? type : QualityLevelType.High;

    /// <summary>The last level when none has the name of the type.</summary>
    public static int QualityTypeToLevelIndex(QualityLevelType type)
    {
        for (var i = 0; i < QualityNames.Count; i++)
        {
            if (QualityNames[i] == type.ToString())
                return i;
        }
        return QualityNames.Count - 1;
    }

    public static void TrySetQualityLevel(QualityLevelType type)
    {
        // Without a database the engine's level is left alone as well, and a level already in
        // force is not announced again.
        if (BaseQualitySettingsDatabase.Instance is null || type == GetCurrentQualityLevelType())
            return;
        Quality.Index = QualityTypeToLevelIndex(type);
        // Backwards, so that RemoveAt shifts only entries already visited, and an optimiser may
        // unsubscribe itself while it is being told.
        for (var i = qualityOptimisers.Count - 1; i >= 0; i--)
        {
            if (qualityOptimisers[i].Exists())
                qualityOptimisers[i].OnQualityLevelChanged(type);
            else
                qualityOptimisers.RemoveAt(i);
        }
    }

    /// <summary>Null while no content provides any.</summary>
    public static BaseQualitySettingsInfo? GetQualitySettings(QualityLevelType type) => BaseQualitySettingsDatabase.Instance?.GetQualitySetting(type);

    public static BaseQualitySettingsInfo? GetCurrentQualitySettings() => GetQualitySettings(GetCurrentQualityLevelType());

    /// <summary>
    /// Repeats are not checked: who subscribes twice is told twice and must unsubscribe twice.
    /// </summary>
    public static void SubscribeToQualityChange(IQualityOptimiser optimiser) => qualityOptimisers.Add(optimiser);

    public static void UnsubscribeToQualityChange(IQualityOptimiser optimiser) => qualityOptimisers.Remove(optimiser);
}
