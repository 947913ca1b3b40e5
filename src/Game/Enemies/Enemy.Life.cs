namespace Game;

/// <summary>Falling, coming back, and lying in ambush.</summary>
public partial class Enemy
{
    /// <summary>One that should come back while it is switched off waits until it is on.</summary>
    public bool respawnOnlyIfVisible;

    /// <summary>Hides below the ground until the squad comes near.</summary>
    public bool isAmbush;
    public TriggerCollisionChecker? ambushChecker;

    private const float AmbushDepth = 2;

    /// <summary>A life was asked for and has not begun.</summary>
    private bool canRespawn;

    /// <summary>Somebody has died, wherever he came from; and by whom, if it was anybody.</summary>
    public static event Action<Enemy, BaseUnit?>? OnFell;

    public bool IsAmbush => isAmbush;

    /// <summary>A boss's death is told of before the deadly hit counts, so that whoever wants to can hold him for a last look.</summary>
    public override void Hit(BaseUnit? owner, float damage, bool isCritical)
    {
        if (damage > CurrentHealth && isAlive && CanBeHurt)
            GetEnemyComponent<BossEnemyComponent>()?.RaisePrepareToDie(owner);
        base.Hit(owner, damage, isCritical);
    }

    public override void Kill(BaseUnit? killer)
    {
        DropResources();
        enemyActivator.KillPlayer();
        ForgetTargets();
        canPatrol = isTimerStarted = isReturning = false;
        notificationEffect?.StopEffect();
        foreach (var component in enemyComponents)
            component.Kill();
        base.Kill(killer);
        OnFell?.Invoke(this, killer);
    }

    public override void Respawn(bool isInstance)
    {
        if (isAmbush || (respawnOnlyIfVisible && !IsEnemyEnabled))
        {
            canRespawn = true;
            return;
        }
        enemyActivator.KillPlayer(); // nobody fights on the way down
        base.Respawn(isInstance);
        foreach (var component in enemyComponents)
            component.Respawn();
        StandAtPost();
    }

    protected override void ModelStartHiding()
    {
        base.ModelStartHiding();
        foreach (var component in enemyComponents)
            component.ModelStartHiding();
    }

    protected override void OnParachuteLand()
    {
        base.OnParachuteLand();
        foreach (var component in enemyComponents)
            component.OnParachuteLand();
        enemyActivator.RespawnPlayer();
    }

    protected override void OnDeadBodyHide() => Node.Rotation = startRotation;

    protected override void Destroyed()
    {
        droppers.Remove(this);
        ambushChecker?.OnEnter -= AmbushChecker_OnEnter;
        base.Destroyed();
    }

    private void StandAtPost()
    {
        Node.Position = spawnPosition;
        canRespawn = false;
    }

    private void PrepareAmbush()
    {
        healthSettings.shouldAddToPool = healthSettings.shouldDisableObject = false;
        healthSettings.isNeedDestroy = true;
        unitDataBehaviour?.EnableHealthBar(false);
    }

    private void LieInAmbush()
    {
        model?.Position -= Vector3.UnitY * AmbushDepth;
        DisableShoot();
        canRespawn = true;
        collider?.IsOn = false;
        ambushChecker?.Node.IsOn = true;
        ambushChecker?.OnEnter += AmbushChecker_OnEnter;
        enemyActivator.KillPlayer();
        isTimerStarted = false;
    }

    private void AmbushChecker_OnEnter(Collider other)
    {
        if (!canRespawn || other.Get<PointToFollow>() is null)
            return;
        SetEnemyEnabled(true);
        base.Respawn(false);
        unitDataBehaviour?.EnableHealthBar(true);
        StandAtPost();
    }
}
