namespace Content;

/// <summary>How strong enemies are. When battles come out too hard or too easy, <see cref="Growth"/> is the one knob to turn.</summary>
internal static class Difficulty
{
    private const int LastGrowth = 45;

    /// <summary>
    /// Health in the first levels, found by playing whole careers. From the seventh on the waves themselves are much heavier: so growth starts again there.
    /// </summary>
    private static readonly float[] played =
        [1, 1.1f, 1.32f, 1.52f, 1.65f, 1.95f, 1.65f, 1.5f, 2.2f, 1.95f, 2.05f, 2.1f, 1.98f, 2.05f, 2.9f, 2.35f, 2.45f];

    /// <summary>By the number of the level: the health of all its enemies, and half as much more damage. The farm grows with the campaign.</summary>
    public static Dictionary<int, EnemyStatsCoefficient> Growth => Enumerable.Range(1, LastGrowth).ToDictionary(static level => level, static level =>
    {
        var health = level <= played.Length ? played[level - 1] : 2.5f + 0.055f * (level - 16);
        return Enemies(health, damage: 1 + (health - 1) / 2);
    });

    /// <summary>Whoever loses again and again gets an easier level, whoever wins again and again a harder one.</summary>
    public static DynamicCoefficients AfterWinsAndLosses => new()
    {
        coefficientsByLevelFail = [Both(1), Both(0.92f), Both(0.85f), Both(0.78f)],
        coefficientsByLevelVictory = [Both(1), Both(1.04f), Both(1.08f), Both(1.12f)],
    };

    /// <summary>What levels ask for, and what the towers' and soldiers' power counts for: all of it, so that the cards add up to the total.</summary>
    public static CombatPowerRemoteInfo CombatPower => new()
    {
        isCombatPowerAvailable = true,
        combatPowerAvailableLevel = 3,
        unitsCombatPowerPercent = 1,
        towersCombatPowerPercent = 1,
        maxLevelCombatPowerValue = 2850,
        randomLevelCombatPowerInfos =
        [
            new() { targetRandomLevelIndex = 16, requiredCombatPowerFactor = 1.035f },
            new() { targetRandomLevelIndex = 31, requiredCombatPowerFactor = 1.023f },
            new() { targetRandomLevelIndex = 43, requiredCombatPowerFactor = 1.013f },
        ],

        // Far below the recommended power, so that the red number tells the truth.
        coefficients = [new() { minMaxFactor = new(0, 0.7f), coefficientValue = Enemies(health: 1.1f, damage: 1) }],
    };

    /// <summary>From this many times the recommended power on, the next levels recommend so much more.</summary>
    public static DynamicCombatPowerSettings ForStrongPlayers => new()
    {
        isDynamicCombatPowerAvailable = true,
        minLevelForDynamicCombatPower = 5,
        dynamicCombatPowerInfos =
        [
            new()
            {
                combatPowerCoefficients =
                [
                    new() { playerCombatPowerToLevelCombatPower = 1.7f, levelCombatPowerMultiplayer = 1.05f },
                    new() { playerCombatPowerToLevelCombatPower = 2.2f, levelCombatPowerMultiplayer = 1.1f },
                ],
            },
        ],
    };

    private static EnemyStatsCoefficient Enemies(float health, float damage) => new() { healthCoefficient = health, damageCoefficient = damage };

    private static DynamicCoefficient Both(float strength) =>
        new() { enemyStatsCoefficient = Enemies(strength, strength), bossStatsCoefficient = Enemies(strength, strength) };
}
