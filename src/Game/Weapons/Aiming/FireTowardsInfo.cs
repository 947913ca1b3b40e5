namespace Game;

/// <summary>How fast a shot flies.</summary>
public readonly struct FireTowardsInfo(float bulletForce)
{
    /// <summary>Metres a second.</summary>
    public readonly float bulletForce = bulletForce;
    public readonly float bulletForceSqr = bulletForce * bulletForce;
}
