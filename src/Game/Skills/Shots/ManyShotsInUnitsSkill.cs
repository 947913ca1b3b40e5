namespace Game;

/// <summary>Some shots go to everybody in sight.</summary>
public sealed class ManyShotsInUnitsSkill(BaseCharacter character, ManyShotsInUnitsSkillSettings settings)
    : ExtraShotsSkill(character, settings.chance, settings.effectGenerateInfo)
{
    protected override void Trigger(BaseUnit targetUnit, Vector3 fireRotation, float bulletRange)
    {
        Flash();
        var barrel = attachedCharacter.CheckBulletDirectionTransform ?? attachedCharacter.Node;
        var enemies = attachedCharacter.VisibleEnemies;
        for (var i = 0; i < enemies.Count; i++)
        {
            if (enemies[i] is var unit && unit != targetUnit && unit.Exists())
                Shoot(unit, (attachedCharacter.GetCenterPositionForUnit(unit) - barrel.Position).ToDirection(), bulletRange);
        }
    }
}
