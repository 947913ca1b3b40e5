namespace Game;

/// <summary>Breaks where it lands, and the ground burns for a while. It goes back to the pool only after that.</summary>
public sealed class Molotov : BaseGrenade, IUpdatableObject
{
    private const int MostColliders = 15;

    /// <summary>The bottle.</summary>
    public required Node model;
    public Collider? mainCollider;

    /// <summary>On units that burn.</summary>
    public EffectGenerationInfo poisonEffectGenerationInfo = new();

    private readonly Burns poisonFlames = new();
    private FireTimes fire;
    private float delayBetweenHits, duration, timeBetweenPoisonFlame;
    private int poisonsCount;

    /// <summary>Each time it is thrown. Times are seconds.</summary>
    public void Prepare(float delayBetweenHits, float duration, int poisonsCount, float timeBetweenPoisonFlame)
    {
        this.delayBetweenHits = delayBetweenHits;
        this.duration = duration;
        this.poisonsCount = poisonsCount;
        this.timeBetweenPoisonFlame = timeBetweenPoisonFlame;
        ShowBottle(true);
        fire.End();
        explodeEffect.Value?.Destroy();
    }

    public override void Explode()
    {
        base.Explode();
        ShowBottle(false);
        fire.Begin();
    }

    /// <summary>Also while it rests in the pool: its burns go on.</summary>
    public void UpdateObject(float deltaTime)
    {
        if (fire.Pass(deltaTime, delayBetweenHits, duration, out var isOver))
            Hit();
        if (isOver)
            Stop();
        poisonFlames.Tidy();
    }

    protected override void Wake()
    {
        base.Wake();
        UpdateController.AddObject(this);
    }

    protected override void Destroyed() => UpdateController.RemoveObject(this);

    private void Hit()
    {
        using var reached = Reached.Around(Node.Position, explosionRadius, explosionLayerMask, MostColliders);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            var (hurt, wasCritical) = (damage, isCritical);
            if (owner.Exists())
                hurt = owner.GetDamage(out wasCritical);
            victim.Affected.BulletCollided(owner, hurt, wasCritical);
            if (victim.Affected is BaseUnit unit)
                poisonFlames.Set(unit, owner, poisonsCount, owner?.Damage ?? damage, timeBetweenPoisonFlame, poisonEffectGenerationInfo);
        }
    }

    private void Stop()
    {
        fire.End();
        explodeEffect.Value?.StopEffect();
        Pool.Return(Node);
    }

    private void ShowBottle(bool isOn)
    {
        model.IsOn = isOn;
        mainCollider?.IsOn = isOn;
    }
}
