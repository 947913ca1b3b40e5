namespace Game;

/// <summary>Burning ground: strikes whoever stands on it, again and again, and sets him alight. It comes from the pool.</summary>
public sealed class FireZone : Component, IUpdatableObject
{
    private const float Y_OFFSET_FOR_GROUND_VFX = 0.1f, LookFrom = 10, LookFar = 100;
    private const int MostColliders = 15;

    public uint damageLayerMask;

    /// <summary>Metres.</summary>
    public float explosionRadius;

    /// <summary>Of each strike, and of each time that a burn hurts.</summary>
    public float hitDamage;

    /// <summary>Seconds.</summary>
    public float delayBetweenHits, duration;

    /// <summary>Of the burns that each strike sets.</summary>
    public int poisonsCount;
    public float timeBetweenPoisonFlame;

    /// <summary>On the ground, and on units that burn.</summary>
    public EffectGenerationInfo groundEffectGenerationInfo = new(), poisonEffectGenerationInfo = new();

    private readonly Burns poisonFlames = new();
    private FireTimes fire;
    private Held<EffectHandler> fireEffect;

    /// <summary>On the ground below that place, if there is any.</summary>
    public void Explode(Vector3 explodePosition)
    {
        fireEffect.Value?.Destroy();
        var down = new Ray(explodePosition + Vector3.UnitY * LookFrom, Vector3.UnitY * -LookFar);
        if (Physics.Cast(down, LayerMask.Ground, out var ground))
            Node.Position = ground.Point;
        fireEffect = groundEffectGenerationInfo.CreateAndPlayEffect(Node.Position + Vector3.UnitY * Y_OFFSET_FOR_GROUND_VFX);
        fire.Begin();
    }

    /// <summary>Also while it rests in the pool: its burns go on.</summary>
    public void UpdateObject(float deltaTime)
    {
        if (fire.Pass(deltaTime, delayBetweenHits, duration, out var isOver))
            Strike();
        if (isOver)
            Stop();
        poisonFlames.Tidy();
    }

    protected override void Wake() => UpdateController.AddObject(this);

    protected override void Destroyed() => UpdateController.RemoveObject(this);

    private void Strike()
    {
        using var reached = Reached.Around(Node.Position, explosionRadius, damageLayerMask, MostColliders);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            victim.Affected.BulletCollided(null, hitDamage, false);
            if (victim.Affected is BaseUnit unit)
                poisonFlames.Set(unit, null, poisonsCount, hitDamage, timeBetweenPoisonFlame, poisonEffectGenerationInfo);
        }
    }

    private void Stop()
    {
        fire.End();
        fireEffect.Value?.StopEffect();
        Pool.Return(Node);
    }
}
