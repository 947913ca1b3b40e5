namespace Game;

/// <summary>After a kill its character hits harder for a while.</summary>
public sealed class DamageUpAfterUnitDeadSkill(BaseCharacter character, DamageUpAfterUnitDeadSkillSettings settings) : HitSkill(character)
{
    private readonly SkillAura aura = new(character, UnitEffectType.DamageUp, settings.unitGenerateInfo, settings.skillIconGenerateInfo);
    private bool isUnitAffected;
    private float addedDamage, currentTime, currentCooldownTime;

    public override void UpdateSkill(float deltaTime)
    {
        currentCooldownTime += deltaTime;
        if (!isUnitAffected)
            return;
        currentTime += deltaTime;
        if (currentTime >= settings.duration)
            DeAffectUnit();
    }

    public override void Release()
    {
        base.Release();
        if (isUnitAffected)
            DeAffectUnit();
        aura.Release();
    }

    /// <summary>Another kill makes it last, not grow.</summary>
    protected override void Character_OnCausedDamage(BaseUnit damagedUnit, float damage)
    {
        if (damage < damagedUnit.CurrentHealth || settings.hasCooldown && currentCooldownTime < settings.cooldown)
            return;
        currentCooldownTime = currentTime = 0;
        if (!isUnitAffected)
            AffectUnit();
    }

    private void AffectUnit()
    {
        isUnitAffected = true;
        addedDamage = attachedCharacter.Damage * settings.addedDamagePercent;
        attachedCharacter.DamageBoost += addedDamage;
        aura.Show();
    }

    private void DeAffectUnit()
    {
        isUnitAffected = false;
        attachedCharacter.DamageBoost -= addedDamage;
        aura.Hide();
    }
}
