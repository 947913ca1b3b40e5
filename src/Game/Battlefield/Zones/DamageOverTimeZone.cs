namespace Game;

/// <summary>Sets everybody in it on fire, and hurts him again and again. Off, it only burns.</summary>
public sealed class DamageOverTimeZone : Component, IFrameStep, ITouched
{
    public EffectGenerationInfo characterIdleEffect = new();
    public float damage;

    /// <summary>Seconds.</summary>
    public float delayToTakeDamage;

    private readonly List<DamageOverTimeCharacterInfo> characters = [];

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<BaseCharacter>() is not { IsAlive: true } character)
            return;
        if (Find(character) is >= 0 and var index)
        {
            characters[index] = characters[index] with { InTriggersAmount = characters[index].InTriggersAmount + 1 };
            return;
        }
        character.UnitEffectsController.TryCreateEffect(UnitEffectType.Fire, characterIdleEffect, false, null, true);
        characters.Add(new DamageOverTimeCharacterInfo(character, 0, 1));
    }

    void ITouched.Left(Collider own, Collider other)
    {
        if (other.Get<BaseCharacter>() is not { } character || Find(character) is not (>= 0 and var index))
            return;
        characters[index] = characters[index] with { InTriggersAmount = characters[index].InTriggersAmount - 1 };
        if (characters[index].InTriggersAmount > 0)
            return;
        character.UnitEffectsController.RemoveEffect(UnitEffectType.Fire, false, null);
        characters.RemoveAt(index);
    }

    void IFrameStep.FrameStep()
    {
        for (var i = characters.Count - 1; i >= 0; i--)
        {
            var info = characters[i];
            if (info.Character is not { IsAlive: true, Node.IsActive: true } || !info.Character.Exists())
            {
                characters.RemoveAt(i);
                continue;
            }
            var isDue = info.Time + Clock.FrameSeconds >= delayToTakeDamage;
            characters[i] = info with { Time = isDue ? 0 : info.Time + Clock.FrameSeconds };
            if (isDue)
                info.Character.Hit(null, damage * EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(false).damageCoefficient, false);
        }
    }

    private int Find(BaseCharacter character)
    {
        for (var i = 0; i < characters.Count; i++)
        {
            if (characters[i].Character == character)
                return i;
        }
        return -1;
    }

    /// <param name="Time">seconds since he was hurt</param>
    /// <param name="InTriggersAmount">so many of his colliders are inside</param>
    private readonly record struct DamageOverTimeCharacterInfo(BaseCharacter Character, float Time, int InTriggersAmount);
}
