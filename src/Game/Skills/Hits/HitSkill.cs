namespace Game;

/// <summary>Acts on those whom its character hurts, a moment before they lose the health.</summary>
public abstract class HitSkill : Skill
{
    protected HitSkill(BaseCharacter character) : base(character) => character.OnCausedDamage += Character_OnCausedDamage;

    public override void Release() => attachedCharacter.OnCausedDamage -= Character_OnCausedDamage;

    protected abstract void Character_OnCausedDamage(BaseUnit damagedUnit, float damage);
}
