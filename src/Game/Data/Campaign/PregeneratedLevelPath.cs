namespace Game;

/// <summary>A level of the campaign and what it takes.</summary>
public sealed class PregeneratedLevelPath
{
    /// <summary>As in "Assets/Resources/Levels/Meadow01.template".</summary>
    public string path = "";
    public int requiredCombatPower;
}
