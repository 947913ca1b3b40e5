namespace Game;

/// <summary>Whether there is a fight, or will be one at once.</summary>
public static class Danger
{
    /// <summary>Metres. Most enemies shoot from half of it.</summary>
    private const float Radius = 12;

    private static readonly Collider[] near = new Collider[32];

    public static bool IsNear(Vector3 place)
    {
        foreach (var collider in near.AsSpan(0, Physics.Overlap(place, Radius, LayerMask.Foes, near)))
        {
            if (collider.Get<Enemy>() is { IsAlive: true } and not EnemyBase)
                return true;
        }
        return false;
    }
}
