namespace Game;

/// <summary>Runs at its target and bursts there, or where it is shot down.</summary>
public sealed class EnemyKamikaze : Enemy
{
    /// <summary>Ends by itself.</summary>
    public ITemplate<EffectHandler>? blastEffect;
    public float explosionRadius, explosionForce;
    public uint explosionLayerMask = LayerMask.FriendsAndScenery;

    /// <summary>Goes up with the blast.</summary>
    public Node? bomb;

    /// <summary>With which its own body is thrown up.</summary>
    public float bodyForce;
    public float shakeTime = 0.1f, shakeAmplitude = 1.5f;

    /// <summary>The parachute hangs elsewhere than on other units.</summary>
    public bool shouldOverrideParachuteData;
    public Node? parachuteCustomParent;

    /// <summary>Of its own: one blast can set off another.</summary>
    private readonly Collider[] hitColliders = new Collider[20];
    private bool isExploded;

    public override Node? ParachuteParent => shouldOverrideParachuteData ? parachuteCustomParent : base.ParachuteParent;

    public override Vector3 ParachuteSpawnPoint =>
        shouldOverrideParachuteData && parachuteCustomParent is not null ? parachuteCustomParent.Position : base.ParachuteSpawnPoint;

    public override void Respawn(bool isInstance)
    {
        isExploded = false;
        bomb?.IsOn = true;
        base.Respawn(isInstance);
    }

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!IsEnemyEnabled || !isAlive || !IsInFight || ClosestUnit is not { } target)
            return;
        var size = target.UnitDataBehaviour?.UnitSize ?? 0;
        if (Vector3.Distance(Position, target.Position) < size + minDistanceToStop)
            Kill(null);
    }

    /// <summary>Once in a life: whoever is hurt by the blast may hurt it in turn.</summary>
    public override void Kill(BaseUnit? killer)
    {
        if (isExploded)
            return;
        isExploded = true;
        Explode();
        base.Kill(killer);
        bomb?.IsOn = false;
        ragdoll?.AddForce(Vector3.UnitY * bodyForce);
    }

    public void Explode()
    {
        HapticsManager.Haptic(HapticType.LightImpact);
        var position = Position;
        var count = Physics.Overlap(position, explosionRadius, explosionLayerMask, hitColliders, triggers: true);
        foreach (var collider in hitColliders.AsSpan(0, count))
        {
            if (collider.Get<IAffectedByBullet>() is not { } affected)
                continue;
            affected.BulletCollided(this, Damage, false);
            affected.Explode(explosionForce, (collider.Node.Position - position).ToDirection(), position, explosionRadius, false);
        }
        if (blastEffect is not null)
            Pool.Take(blastEffect, position, Node.Rotation).PlayEffect(isNeedStoreInPool: true);
        CameraController.Instance.ShakeCurrentCamera(shakeTime, shakeAmplitude);
    }
}
