namespace Game;

/// <summary>Sets everybody in it on fire, and hurts him again and again. Off, it only burns.</summary>
public sealed class DamageOverTimeZone : Component, IFrameStep, ITouched
{
    public EffectGenerationInfo characterIdleEffect = new();
    public float damage;

    /// <summary>Seconds.</summary>
    public float delayToTakeDamage;

    private readonly Occupants<BaseCharacter> characters = new();

    /// <summary>Seconds since each was hurt.</summary>
    private readonly Dictionary<BaseCharacter, float> times = [];

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<BaseCharacter>() is not { IsAlive: true } character || !characters.Enter(other, character))
            return;
        character.UnitEffectsController.TryCreateEffect(UnitEffectType.Fire, characterIdleEffect, false, null, true);
        times[character] = 0;
    }

    void ITouched.Left(Collider own, Collider other) => characters.Leave(other);

    void IFrameStep.FrameStep()
    {
        var present = characters.All;
        for (var i = present.Count - 1; i >= 0; i--)
        {
            var character = present[i];
            var time = times[character] + Clock.FrameSeconds;
            var isDue = time >= delayToTakeDamage;
            times[character] = isDue ? 0 : time;
            if (isDue)
                character.Hit(null, damage * EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(false).damageCoefficient, false);
        }
    }

    protected override void Wake() => characters.OnLeft += Characters_OnLeft;

    protected override void Disable()
    {
        if (!Node.IsActive)
            characters.Clear();
    }

    private void Characters_OnLeft(BaseCharacter character)
    {
        times.Remove(character);
        if (character.Exists() && character.IsAlive) // death puts the fire out by itself
            character.UnitEffectsController.RemoveEffect(UnitEffectType.Fire, false, null);
    }
}
