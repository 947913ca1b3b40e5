namespace Game;

/// <summary>Its character fires faster as long as he sees enough enemies.</summary>
public sealed class UpFireRateByUnitsCountSkill(BaseCharacter character, UpFireRateByUnitsCountSkillSettings settings) : Skill(character)
{
    private readonly SkillAura aura = new(character, UnitEffectType.FireRateUp, settings.unitGenerateInfo, settings.skillIconGenerateInfo);
    private bool isCharacterAffected;
    private float addedFireRate;

    public override void UpdateSkill(float deltaTime)
    {
        var isCrowded = attachedCharacter.VisibleEnemies.Count >= settings.enemiesCountToFireRateUp;
        if (isCrowded == isCharacterAffected)
            return;
        if (isCrowded)
            AffectUnit();
        else
            DeAffectUnit();
    }

    public override void Release()
    {
        if (isCharacterAffected)
            DeAffectUnit();
        aura.Release();
    }

    private void AffectUnit()
    {
        isCharacterAffected = true;
        addedFireRate = attachedCharacter.FireRate * settings.addedFireRatePercent;
        attachedCharacter.FireRateBoost += addedFireRate;
        aura.Show();
    }

    private void DeAffectUnit()
    {
        isCharacterAffected = false;
        attachedCharacter.FireRateBoost -= addedFireRate;
        aura.Hide();
    }
}
