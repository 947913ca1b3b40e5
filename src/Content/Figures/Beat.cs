namespace Content;

/// <summary>Curves over a phase from which moves are made.</summary>
internal static class Beat
{
    /// <summary>Up and down once a round.</summary>
    public static float Wave(float phase, float shift = 0) => MathF.Sin((phase + shift) * MathF.Tau);

    /// <summary>From 0 to 1 with soft ends, between two phases.</summary>
    public static float Ramp(float phase, float from, float to)
    {
        var share = Math.Clamp((phase - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>From 0 up to 1 and back between two phases.</summary>
    public static float Arc(float phase, float from, float to) => MathF.Sin(Math.Clamp((phase - from) / (to - from), 0, 1) * MathF.PI);

    /// <summary>A blow at a phase that dies away: 1, then less and less.</summary>
    public static float Knock(float phase, float at, float fall) => phase < at ? 0 : MathF.Exp((at - phase) * fall);

    public static Quaternion Lean(float pitch, float yaw = 0, float roll = 0) => Turning.FromAngles(new Vector3(pitch, yaw, roll));
}
