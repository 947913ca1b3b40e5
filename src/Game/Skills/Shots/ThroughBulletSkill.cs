namespace Game;

/// <summary>Some bullets fly on through all whom they hurt.</summary>
public sealed class ThroughBulletSkill(BaseCharacter character, ThroughBulletSkillSettings settings) : BulletSkill(character)
{
    protected override void BulletController_OnBulletFired(Bullet bullet)
    {
        if (Dice.Game.Hits(settings.chance))
            (bullet.CanFlyThrough, bullet.HitEffectPrefab) = (true, settings.hitEffect);
    }
}
