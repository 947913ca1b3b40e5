namespace Game;

/// <summary>Strikes with either paw or with both.</summary>
public sealed class EnemyPolarBear : EnemyBrute
{
    private static readonly Parameter attack2 = "Attack2", attack3 = "Attack3", death = "Death";

    /// <summary>Any of them, by chance.</summary>
    public List<AttackSettings> attackSettingsList = [];

    private AttackType currentAttackType;

    public enum AttackType
    {
        None = 0,
        LeftSwipe = 1,
        RightSwipe = 2,
        Slap = 3,
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        Animator?.IsOn = true;
        Animator?.SetTrigger(death);
    }

    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        if (attackSettingsList.Count == 0)
            return;
        var settings = Dice.Game.Pick(attackSettingsList);
        Damage = GrownDamage(settings.damage);
        (BulletController as AreaMeleeBulletController)?.ChangeParameters(settings.damageDelay, settings.offset, settings.radius);
        settings.PlayEffect(this);
        currentAttackType = settings.attackType;
        base.Fire(targetUnit, direction);
    }

    protected override void SetAttackAnimation()
    {
        if (currentAttackType == AttackType.LeftSwipe)
            base.SetAttackAnimation();
        else if (currentAttackType == AttackType.RightSwipe)
            Animator?.SetTrigger(attack2);
        else if (currentAttackType == AttackType.Slap)
            Animator?.SetTrigger(attack3);
    }

    /// <summary>One kind of blow.</summary>
    public sealed class AttackSettings : BlowSettings
    {
        public AttackType attackType;
    }
}
