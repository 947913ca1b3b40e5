namespace Game;

/// <summary>Where the squad was when something bad happened, for reports.</summary>
public sealed class PlayerPositionInfo
{
    /// <summary>From above: x and z.</summary>
    public Vector2 position;
    public string levelKey = "";

    /// <summary>The wave, counted from 1.</summary>
    public int chunkIndex;
}
