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
        if (characters.Find(info => info.character == character) is { } known)
        {
            known.inTriggersAmount++;
            return;
        }
        character.UnitEffectsController.TryCreateEffect(UnitEffectType.Fire, characterIdleEffect, false, null, true);
        characters.Add(new DamageOverTimeCharacterInfo(character));
    }

    void ITouched.Left(Collider own, Collider other)
    {
        if (other.Get<BaseCharacter>() is not { } character || characters.Find(info => info.character == character) is not { } left
            || --left.inTriggersAmount > 0)
            return;
        character.UnitEffectsController.RemoveEffect(UnitEffectType.Fire, false, null);
        characters.Remove(left);
    }

    void IFrameStep.FrameStep()
    {
        for (var i = characters.Count - 1; i >= 0; i--)
        {
            var info = characters[i];
            if (info.character is not { IsAlive: true, Node.IsActive: true } || !info.character.Exists())
            {
                characters.RemoveAt(i);
                continue;
            }
            info.time += Clock.FrameSeconds;
            if (info.time < delayToTakeDamage)
                continue;
            info.time = 0;
            info.character.Hit(null, damage * EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(false).damageCoefficient, false);
        }
    }

    private sealed class DamageOverTimeCharacterInfo(BaseCharacter character)
    {
        public readonly BaseCharacter character = character;

        /// <summary>Seconds since he was hurt.</summary>
        public float time;

        /// <summary>So many of his colliders are inside.</summary>
        public int inTriggersAmount = 1;
    }
}
