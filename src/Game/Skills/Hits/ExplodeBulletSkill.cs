namespace Game;

/// <summary>Every few hits one explodes.</summary>
public sealed class ExplodeBulletSkill(BaseCharacter character, ExplodeBulletSkillSettings settings) : HitSkill(character)
{
    private const int MostColliders = 15;

    /// <summary>Until the next blast.</summary>
    private int lostBulletsCount = settings.eachBulletCounts;

    protected override void Character_OnCausedDamage(BaseUnit damagedUnit, float damage)
    {
        if (--lostBulletsCount > 0)
            return;
        lostBulletsCount = settings.eachBulletCounts;
        using var reached = Reached.Around(damagedUnit.Node.Position, settings.explodeRadius, settings.explodeLayerMask, MostColliders, byBody: true);
        foreach (var victim in reached)
        {
            if (victim is { Affected: BaseUnit unit } && victim.Exists())
                unit.Hit(attachedCharacter, settings.explodeDamageFactor * damage, false);
        }
        settings.hitEffectGenerationInfo.CreateAndPlayEffect(damagedUnit.Position);
    }
}
