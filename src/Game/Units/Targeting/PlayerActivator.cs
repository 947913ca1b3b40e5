namespace Game;

/// <summary>Gives its owner the nearest enemy that he can see.</summary>
public class PlayerActivator : AngledCharacterActivator, IFrameStep
{
    /// <summary>Keeps its target as long as it can be seen, whoever comes nearer.</summary>
    public bool dontChangeEnemyBeforeKill;

    /// <summary>The one on the own node, unless set.</summary>
    public SphereCollider? sphereCollider;

    /// <summary>All in the sphere, in the order in which they came.</summary>
    protected readonly List<BaseUnit> activeEnemies = [];

    private bool isAlive = true;
    private int knownDeaths;

    /// <summary>Whoever has no target looks all the time.</summary>
    private float untilLook;
    private IPlayerActivatable? activatablePlayer;

    /// <summary>Keep the node unscaled: the scale counts when this is read.</summary>
    public override float Radius
    {
        get => (sphereCollider?.Radius ?? 0) * Node.LocalScale.X;
        set => sphereCollider?.Radius = value;
    }

    /// <summary>All who are near, seen or not. A kind that knows better may leave some out.</summary>
    public virtual List<BaseUnit> VisibleEnemies => activeEnemies;

    /// <summary>Whoever is already inside enters anew.</summary>
    public override void Initialize(BaseCharacter character)
    {
        activatablePlayer = (IPlayerActivatable)character;
        sphereCollider ??= Get<SphereCollider>();
        base.Initialize(character);
        LookAnew();
    }

    public virtual void FrameStep()
    {
        if (!isAlive || activeEnemies.Count == 0 || activatablePlayer is null)
            return;
        var target = activatablePlayer.Enemy;
        if (!IsStillThere(target))
            target = null;
        untilLook -= Clock.FrameSeconds;
        if (target is not null && untilLook > 0)
            return;
        untilLook = LookInterval;
        if (dontChangeEnemyBeforeKill && target is not null)
            ForgetTheDead();
        else
            activatablePlayer.SetEnemy(FindNearest(target));
    }

    public virtual bool RemoveEnemy(BaseUnit enemy)
    {
        if (!activeEnemies.Remove(enemy))
            return false;
        if (activeEnemies.Count == 0)
            activatablePlayer?.SetEnemy(null);
        return true;
    }

    /// <summary>The owner died.</summary>
    public virtual void KillPlayer()
    {
        activeEnemies.Clear();
        Node.IsOn = false;
        isAlive = false;
        activatablePlayer?.SetEnemy(null);
    }

    /// <summary>The owner has landed.</summary>
    public virtual void RespawnPlayer()
    {
        activeEnemies.Clear();
        LookAnew();
        Node.IsOn = true;
        activatablePlayer?.SetEnemy(null);
        isAlive = true;
    }

    public virtual void Deactivate()
    {
        activeEnemies.Clear();
        activatablePlayer?.SetEnemy(null);
    }

    public override void Entered(Collider own, Collider other)
    {
        if (activatablePlayer is not null && other.Get<BaseUnit>() is { } unit && !activeEnemies.Holds(unit))
            activeEnemies.Add(unit);
    }

    public override void Left(Collider own, Collider other)
    {
        if (other.Get<BaseUnit>() is { } unit)
            RemoveEnemy(unit);
    }

    protected override void Disable() => Deactivate();

    /// <summary>Nobody who has dug himself in, or hides behind his shield.</summary>
    protected bool CanSee(BaseUnit unit) => unit.CanShoot && IsVisibleEnemy(unit, Vector3.Distance(activatablePlayer!.Position, unit.Position));

    private void LookAnew()
    {
        sphereCollider?.IsOn = false;
        sphereCollider?.IsOn = true;
    }

    private bool IsStillThere(BaseUnit? target) => target is { IsAlive: true } && IsThere(target) && activeEnemies.Holds(target) && CanSee(target);

    private void ForgetTheDead()
    {
        if (knownDeaths == BaseUnit.Deaths)
            return;
        knownDeaths = BaseUnit.Deaths;
        for (var i = activeEnemies.Count - 1; i >= 0; i--)
        {
            if (!activeEnemies[i].Exists() || !activeEnemies[i].IsAlive)
                activeEnemies.RemoveAt(i);
        }
    }

    /// <summary>Of two at the same distance, the one who came later. Whoever is dead or gone is forgotten on the way.</summary>
    /// <param name="target">can be seen: only who is nearer need be looked at</param>
    private BaseUnit? FindNearest(BaseUnit? target)
    {
        var place = connectedCharacter!.Position;
        var (nearest, best) = target is { CanShoot: true }
            ? (target, MathF.BitIncrement(Vector3.DistanceSquared(place, target.Position))) // or nobody at the same distance could take his place
            : (null, float.MaxValue);
        for (var i = activeEnemies.Count - 1; i >= 0; i--)
        {
            var unit = activeEnemies[i];
            if (!IsThere(unit) || !unit.IsAlive)
            {
                activeEnemies.RemoveAt(i);
                continue;
            }
            var squared = Vector3.DistanceSquared(place, unit.Position);
            if (squared < best && unit.CanShoot && IsVisibleEnemy(unit, MathF.Sqrt(squared)))
                (nearest, best) = (unit, squared);
        }
        return nearest;
    }
}
