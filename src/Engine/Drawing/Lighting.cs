namespace Engine;

/// <summary>What all pictures of the running scene share. Kept until changed.</summary>
public static class Lighting
{
    static Lighting() => App.AtReset(Reset);

    public static Light Current { get; set; } = new();

    /// <summary>Where somebody walks: grass gives way there.</summary>
    public static Vector3 Walker { get; set; }

    /// <summary>Moves waves and foam. Null for the game's own time.</summary>
    public static float? WaterSeconds { get; set; }

    private static void Reset() => (Current, Walker, WaterSeconds) = (new Light(), default, null);
}
