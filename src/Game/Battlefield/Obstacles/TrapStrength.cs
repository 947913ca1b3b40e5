namespace Game;

/// <summary>Traps that the player buys grow with his enemies, though not as fast. Else they would soon not be worth their steel.</summary>
internal static class TrapStrength
{
    private const float ShareOfGrowth = 0.5f;

    /// <param name="damage">where enemies have their own health</param>
    public static float Grown(float damage) =>
        damage * (1 + ShareOfGrowth * (EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(isBoss: false).healthCoefficient - 1));
}
