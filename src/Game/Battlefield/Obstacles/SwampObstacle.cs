namespace Game;

/// <summary>Slows enemies and their fire. Everybody who wades through it dries it up.</summary>
public sealed class SwampObstacle : WearingObstacle
{
    /// <summary>What each unit in it costs.</summary>
    public float damageBySecond;

    /// <summary>What is left of an enemy's fire rate and speed.</summary>
    public float fireRateCoefficient = 1, speedValueCoefficient = 1;

    /// <summary>What to take off again.</summary>
    private readonly Dictionary<Enemy, CharacterDecreasedValues> previousValuesByCharacter = [];

    protected override float Work() => enteredUnits.Count * damageBySecond * Clock.FrameSeconds;

    protected override void UnitEntered(BaseUnit unit)
    {
        if (unit is not Enemy enemy)
            return;
        var change = new CharacterDecreasedValues(enemy.FireRate * (fireRateCoefficient - 1), enemy.SpeedCoefficient * (speedValueCoefficient - 1));
        if (previousValuesByCharacter.TryAdd(enemy, change))
            Change(enemy, change.fireRate, change.speedCoefficient, speedValueCoefficient);
    }

    protected override void UnitLeft(BaseUnit unit)
    {
        if (unit is Enemy enemy && previousValuesByCharacter.Remove(enemy, out var change))
            Change(enemy, -change.fireRate, -change.speedCoefficient, 1);
    }

    private static void Change(Enemy enemy, float fireRate, float speed, float runMultiplier)
    {
        enemy.FireRate += fireRate;
        enemy.SpeedCoefficient += speed;
        enemy.SetRunAnimatorMultiplier(runMultiplier);
    }

    private readonly record struct CharacterDecreasedValues(float fireRate, float speedCoefficient);
}
