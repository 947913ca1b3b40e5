namespace Game;

/// <summary>What becomes of somebody who drowns.</summary>
public sealed class BodyToWaterContactInfo
{
    /// <summary>Seconds that the body stays longer than on land.</summary>
    public float addToHideDelay;

    /// <summary>Added to the share of its death force.</summary>
    public float deathForceMultiply = 1;

    /// <summary>The push takes a second, and is no blow.</summary>
    public bool isForceOverTime;
}
