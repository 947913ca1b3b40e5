namespace Game;

/// <summary>Strikes two kinds of blows. The heavy one throws soldiers up.</summary>
public sealed class EnemyHammer : EnemyBrute
{
    private static readonly Parameter sideAttack = "SideAttack";

    /// <summary>One for each kind.</summary>
    public List<AttackSettings> attackSettingsList = [];

    /// <summary>From 0 to 1.</summary>
    public float mainAttackChance;

    /// <summary>Seconds that somebody is in the air, and his way up and down; at 1 he is highest.</summary>
    public float punchDuration = 0.5f;
    public Curve punchCurve = Curve.Through((0, 0), (0.5f, 1), (1, 0));

    private readonly Collider[] hitColliders = new Collider[20];
    private readonly HashSet<IPunchable> alreadyPunched = new(10);
    private AttackSettings? currentAttackSettings;
    private AreaMeleeBulletController? areaMeleeBulletController;
    private Tween enableMoveTween;

    public enum AttackType
    {
        None = 0,
        MainAttack = 1,
        SideAttack = 2,
    }

    public override void Initialize()
    {
        base.Initialize();
        enableMoveTween.Kill();
        areaMeleeBulletController = BulletController as AreaMeleeBulletController;
    }

    /// <summary>Without settings for the kind there is no blow.</summary>
    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        var type = Dice.Game.Between(0f, 1f) <= mainAttackChance ? AttackType.MainAttack : AttackType.SideAttack;
        if (Find(type) is not { } settings)
            return;
        canMove = false;
        Damage = GrownDamage(settings.damage);
        areaMeleeBulletController?.ChangeParameters(settings.damageDelay, settings.offset, settings.radius);
        settings.PlayEffect(this);
        currentAttackSettings = settings;
        enableMoveTween.Kill();
        enableMoveTween = Tweens.Delay(settings.delayToEnableMoving, this, static hammer => hammer.canMove = !hammer.IsBeforeBase)
            .SetClock(TweenClock.Unpaused).LinkTo(Node);
        base.Fire(targetUnit, direction);
    }

    protected override void SetAttackAnimation()
    {
        if (currentAttackSettings?.attackType == AttackType.SideAttack)
            Animator?.SetTrigger(sideAttack);
        else if (currentAttackSettings?.attackType == AttackType.MainAttack)
            base.SetAttackAnimation();
    }

    protected override void Wake()
    {
        base.Wake();
        OnShoot += (_, _, _, _) => PunchLater();
    }

    private AttackSettings? Find(AttackType type)
    {
        foreach (var settings in attackSettingsList)
        {
            if (settings.attackType == type)
                return settings;
        }
        return null;
    }

    private void PunchLater()
    {
        if (areaMeleeBulletController is not null && currentAttackSettings is { attackType: AttackType.MainAttack } settings)
            Tweens.Delay(settings.damageDelay, this, static hammer => hammer.Punch(hammer.areaMeleeBulletController!)).LinkToLife(Node);
    }

    private void Punch(AreaMeleeBulletController blow)
    {
        if (!isAlive)
            return;
        alreadyPunched.Clear();
        var count = Physics.Overlap(blow.Node.ToWorldPoint(blow.Offset), blow.Radius, blow.AttackMask, hitColliders);
        foreach (var collider in hitColliders.AsSpan(0, count))
        {
            if (collider.Get<IPunchable>() is { } punchable && alreadyPunched.Add(punchable) && collider.Get<FollowerPlayer>() is { } soldier)
                PunchUnit(punchable, soldier);
        }
    }

    private void PunchUnit(IPunchable punchable, BaseCharacter baseCharacter) =>
        Tweens.Value(punchable, punchable.Position.Y, punchable.PunchForce, punchDuration, static (punched, height) => punched.Climb(height))
            .SetEase(punchCurve).SetClock(TweenClock.Physics).LinkTo(baseCharacter.Node).OnDone(punchable, static punched => punched.Climb(0));

    /// <summary>One kind of blow.</summary>
    public sealed class AttackSettings : BlowSettings
    {
        public AttackType attackType;

        /// <summary>Seconds after it until the hammer walks on.</summary>
        public float delayToEnableMoving;
    }
}
