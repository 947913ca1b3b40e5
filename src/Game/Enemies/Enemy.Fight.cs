namespace Game;

/// <summary>Aiming, firing in its own rhythm, and calming down.</summary>
public partial class Enemy
{
    /// <summary>Seconds for which it may lose its target and still go on to its next shot. At the edge of its sight it loses it again and again.</summary>
    private const float LostForAMoment = 1;

    /// <summary>Seconds after a fight until one without a route walks back to its post.</summary>
    public float delayBeforeReturn = 2;

    /// <summary>Plays while it fights.</summary>
    public EffectHandler? notificationEffect;
    public bool isNeedStopOnFight;

    /// <summary>Turns its whole body to the target, not only the chest.</summary>
    public bool shouldRotateToPlayerOnFight;

    /// <summary>Kinds that do not fight yet, or not at all, clear it.</summary>
    protected bool shouldShoot = true;

    /// <summary>Of <see cref="BaseCharacter.currentFireDelay"/>, when the last fight broke off.</summary>
    private float delayWhenLost;

    /// <summary>Counts the seconds since its last fight in <see cref="BaseCharacter.currentFireDelay"/>.</summary>
    private bool isTimerStarted;

    public bool IsShooting => shouldShoot && canShoot && !isFrozen;
    public virtual bool IsTimerStarted => isTimerStarted;

    public void SetDamage(float bulletDamage) => Damage = this.bulletDamage = bulletDamage;

    public void SetNewStopOnFightState(bool isNeedStopOnFight) => this.isNeedStopOnFight = isNeedStopOnFight;

    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        if (!isFrozen)
            base.SetBodyRotation(direction, isInstance);
    }

    private void Fight(BaseUnit target)
    {
        currentFireDelay += Clock.FrameSeconds;
        var aim = target.GetCenterUnitPosition(Vector3.Zero);
        if (RotationTransform is not null)
            SetBodyRotation((ChestPosition - aim) with { Y = 0 }, false);
        if (shouldRotateToPlayerOnFight)
            SetRotation((target.Position - Position).ToDirection() with { Y = 0 }, false);
        if (canRotateBody)
            TryAimVerticalTo(aim);
        AttackInRhythm(target, Clock.FrameSeconds);
    }

    private void LookForFight()
    {
        if (canRotateBody && !isFrozen)
            ResetBodyRotation();
        if (!IsShooting)
            return;
        if (IsAnybodyInView())
        {
            SetFight(true);
            notificationEffect?.PlayEffectWithoutDestroy();
            return;
        }
        if (IsInFight)
        {
            SetFight(false);
            ResetAfterFight();
        }
        if (IsBeforeBase) // it would stand there for ever, looking elsewhere
            SetRotation(baseToAttack!.Position - Position, false);
    }

    private void SetFight(bool isOn)
    {
        isReturning = canPatrol = false;
        if (!isOn && IsInFight)
            delayWhenLost = currentFireDelay;
        currentFireDelay = isOn && isTimerStarted && currentFireDelay < LostForAMoment ? delayWhenLost + currentFireDelay : 0;
        isTimerStarted = !isOn;
        IsInFight = isOn;
        if (isNeedStopOnFight)
            SetMovementAnimation(0);
    }

    private void ResetAfterFight()
    {
        SetMovementAnimation(0);
        currentFireDelay = 0;
        if (useFirstShotDelay)
            randomizedFireDelay = firstShotDelay;
    }

    private void CountTimeSinceFight()
    {
        if (!IsTimerStarted)
            return;
        if (currentFireDelay <= delayBeforeReturn)
        {
            currentFireDelay += Clock.PhysicsStep;
            return;
        }
        isTimerStarted = false;
        isReturning = true;
        currentFireDelay = 0;
    }
}
