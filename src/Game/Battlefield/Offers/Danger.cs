namespace Game;

/// <summary>Whether there is a fight, or will be one at once.</summary>
public static class Danger
{
    /// <summary>Metres: about as far as the player sees on an upright screen.</summary>
    private const float Radius = 16;

    private static readonly Collider[] near = new Collider[32];

    public static bool IsNear(Vector3 place)
    {
        var found = near.AsSpan(0, Physics.Overlap(place, Radius, LayerMask.Foes, near));
        var isNear = false;
        foreach (var collider in found)
            isNear |= collider.Get<Enemy>() is { IsAlive: true } and not EnemyBase;
        found.Clear(); // or they would keep their whole level in memory
        return isNear;
    }
}
