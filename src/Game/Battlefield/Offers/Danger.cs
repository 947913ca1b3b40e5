namespace Game;

/// <summary>Whether there is a fight, or will be one at once.</summary>
public static class Danger
{
    /// <summary>Metres: about as far as the player sees on an upright screen.</summary>
    private const float Radius = 16;

    /// <summary>Seconds.</summary>
    private const double BetweenLooks = 0.3;

    private static readonly Collider[] near = new Collider[32];
    private static double nextLook;
    private static bool isNearSquad;

    static Danger() => App.AtReset(static () => nextLook = 0);

    /// <summary>For all signs that give way to a fight: they need not know at once, so that one look now and then serves them all.</summary>
    public static bool IsNearSquad
    {
        get
        {
            if (Clock.Seconds >= nextLook)
            {
                nextLook = Clock.Seconds + BetweenLooks;
                isNearSquad = PlayerController.IsInstanceExist && PlayerController.Instance.MainPointToFollow is { } squad && IsNear(squad.Position);
            }
            return isNearSquad;
        }
    }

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
