namespace Engine;

/// <summary>Where the game is heard from.</summary>
internal static class Ears
{
    /// <summary>How much of a sound arrives, from 0 to 1, and from which side, from −1 to 1.</summary>
    public static (float Nearness, float Pan) Hear(Vector3 place) => (1, 0);
}
