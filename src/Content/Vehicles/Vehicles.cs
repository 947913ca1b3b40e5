namespace Content;

/// <summary>What the squad can ride, each with the place where it gets in.</summary>
public static partial class Vehicles
{
    /// <summary>It is not repaired, and the same one comes back from the sky.</summary>
    private static HealthSettings HealthOf(float points) => new() { healthPoints = points, canHeal = false, canRespawn = false, isNeedDestroy = false };
}
