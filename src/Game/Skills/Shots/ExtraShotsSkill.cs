namespace Game;

/// <summary>Adds shots to those of its character. They count as nobody's order, so they never bring further ones.</summary>
public abstract class ExtraShotsSkill : Skill
{
    private readonly float chance;
    private readonly EffectGenerationInfo effectGenerateInfo;

    /// <param name="chance">0 to 1, for each shot</param>
    /// <param name="effectGenerateInfo">at the muzzle</param>
    protected ExtraShotsSkill(BaseCharacter character, float chance, EffectGenerationInfo effectGenerateInfo) : base(character)
    {
        this.chance = chance;
        this.effectGenerateInfo = effectGenerateInfo;
        character.OnShoot += Character_OnShoot;
    }

    public override void Release() => attachedCharacter.OnShoot -= Character_OnShoot;

    protected abstract void Trigger(BaseUnit targetUnit, Vector3 fireRotation, float bulletRange);

    protected void Shoot(BaseUnit? targetUnit, Vector3 direction, float bulletRange)
    {
        var damage = attachedCharacter.GetDamage(out var isCritical);
        attachedCharacter.BulletController!.Fire(targetUnit, direction, damage, attachedCharacter, bulletRange, isCritical);
    }

    protected void Flash()
    {
        if (attachedCharacter.Weapon is { } weapon)
            weapon.PlayFireEffect(effectGenerateInfo);
        else
            effectGenerateInfo.CreateAndPlayEffect(attachedCharacter.BulletController!.Node.Position);
    }

    private void Character_OnShoot(BaseUnit? targetUnit, Vector3 fireRotation, float bulletRange, bool isCritical)
    {
        if (targetUnit is not null && Dice.Game.Hits(chance))
            Trigger(targetUnit, fireRotation, bulletRange);
    }
}
