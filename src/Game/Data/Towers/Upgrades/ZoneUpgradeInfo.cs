namespace Game;

/// <summary>Another angle or another radius of fire.</summary>
public sealed class ZoneUpgradeInfo
{
    public bool isAngle;

    /// <summary>Degrees to either side.</summary>
    public float newAngle;

    /// <summary>A factor of the radius.</summary>
    public float newScale;
    public float newMinRadius;
}
