namespace Game;

/// <summary>An advertisement multiplies what a package gave.</summary>
public sealed class PackageBoostSettings
{
    public bool isBoostAvailable;
    public int boostMultiplayer;
}
