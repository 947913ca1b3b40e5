namespace Game;

/// <summary>A blow by hand: it lands a moment after the swing. A new swing takes the place of one that has not landed yet.</summary>
public sealed class MeleeBulletController : BaseBulletController
{
    /// <summary>Real seconds.</summary>
    public float damageDelay;

    private Tween attackDelayTween;
    private Held<BaseUnit> target;
    private (BaseCharacter Character, float Damage, bool IsCritical) blow;

    public override int BulletsCount => 0;

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        target = character.CharacterToShoot ?? targetUnit;
        blow = (character, bulletDamage, isCritical);
        Node.Rearm(ref attackDelayTween, damageDelay, this, static fist => fist.Land(), TweenClock.Unpaused);
        return true;
    }

    private void Land()
    {
        if (blow.Character.IsAlive)
            target.Value?.BulletCollided(blow.Character, blow.Damage, blow.IsCritical);
    }
}
