namespace Game;

/// <summary>Can't be hurt for a while, again and again.</summary>
public sealed class EnemyShieldAbilityComponent : EnemyComponent, IFrameStep
{
    /// <summary>Seconds with the shield.</summary>
    public float duration;

    /// <summary>Seconds without it, drawn once for each life.</summary>
    public MinMaxValue cooldown = new();

    /// <summary>Of the enemy's capsule while it has no shield. With one, the capsule is as it began its life.</summary>
    public float newColliderRadius, newColliderHeight;
    public EffectHandler? shieldEffect;

    private float timer, currentCooldown, startColliderRadius, startColliderHeight;
    private CapsuleCollider? capsuleCollider;
    private bool isWorking, canUseShield;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        capsuleCollider = enemy.Collider as CapsuleCollider;
        if (capsuleCollider is not null)
            (startColliderRadius, startColliderHeight) = (capsuleCollider.Radius, capsuleCollider.Height);
        isWorking = canUseShield = false;
        enemy.CanReceiveDamage = enemy.CanShowBlockedNotification = true;
        timer = 0;
        currentCooldown = cooldown.RandomValue();
    }

    public override void OnParachuteLand() => canUseShield = true;

    public override void Kill()
    {
        SetWorking(false);
        canUseShield = connectedEnemy.CanShowBlockedNotification = false;
    }

    void IFrameStep.FrameStep()
    {
        if (!canUseShield)
            return;
        timer += Clock.FrameSeconds;
        if (timer < (isWorking ? duration : currentCooldown))
            return;
        timer = 0;
        SetWorking(!isWorking);
    }

    private void SetWorking(bool isOn)
    {
        isWorking = isOn;
        connectedEnemy.CanReceiveDamage = !isOn;
        if (isOn)
            shieldEffect?.PlayEffectWithoutDestroy();
        else
            shieldEffect?.StopEffect();
        if (capsuleCollider is null)
            return;
        capsuleCollider.Radius = isOn ? startColliderRadius : newColliderRadius;
        capsuleCollider.Height = isOn ? startColliderHeight : newColliderHeight;
    }
}
