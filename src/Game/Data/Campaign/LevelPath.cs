namespace Game;

public sealed class LevelPath
{
    /// <summary>As in "Assets/Resources/Levels/Meadow01.template".</summary>
    public string path = "";
}
