namespace Game;

/// <summary>Each hit hurts again and again. A unit that is hit twice is poisoned twice.</summary>
public sealed class PoisonBulletSkill(BaseCharacter character, PoisonBulletSkillSettings settings) : HitSkill(character)
{
    private readonly List<UpdatePoisonedUnitInfo> updatePoisonedUnitInfos = [];

    public override void UpdateSkill(float deltaTime)
    {
        for (var i = updatePoisonedUnitInfos.Count - 1; i >= 0; i--)
        {
            var info = updatePoisonedUnitInfos[i];
            info.currentTime += deltaTime;
            if (info.currentTime >= settings.delayBetweenPoison)
            {
                info.Unit.Value?.Hit(attachedCharacter, info.PoisonDamage, false);
                if (i >= updatePoisonedUnitInfos.Count)
                    return; // whoever died of it took the poisoner along
                info.lostPoisonsCount--;
                info.currentTime = 0;
            }
            updatePoisonedUnitInfos[i] = info;
            if (info.lostPoisonsCount > 0 && info.Unit.Value is { IsAlive: true })
                continue;
            updatePoisonedUnitInfos.RemoveAt(i);
            UnAffectUnit(info.Unit.Value);
        }
    }

    public override void Release()
    {
        base.Release();
        while (updatePoisonedUnitInfos is [.., var last])
        {
            updatePoisonedUnitInfos.RemoveAt(updatePoisonedUnitInfos.Count - 1);
            UnAffectUnit(last.Unit.Value);
        }
    }

    protected override void Character_OnCausedDamage(BaseUnit damagedUnit, float damage)
    {
        updatePoisonedUnitInfos.Add(
            new UpdatePoisonedUnitInfo(damagedUnit, settings.poisonDamagePercent * damage) { lostPoisonsCount = settings.poisonsCount });
        damagedUnit.UnitEffectsController.TryCreateEffect(UnitEffectType.Poison, settings.poisonEffectGenerationInfo, true, attachedCharacter, true);
    }

    /// <summary>Unless another hit still works in it.</summary>
    private void UnAffectUnit(BaseUnit? unit)
    {
        foreach (var info in updatePoisonedUnitInfos)
        {
            if (info.Unit.Value == unit)
                return;
        }
        unit?.UnitEffectsController.RemoveEffect(UnitEffectType.Poison, true, attachedCharacter);
    }

    private record struct UpdatePoisonedUnitInfo(Held<BaseUnit> Unit, float PoisonDamage)
    {
        /// <summary>How often it is still to hurt.</summary>
        public int lostPoisonsCount;
        public float currentTime;
    }
}
