namespace Game;

/// <summary>How strong the enemies of the running level are.</summary>
public static class EnemyDifficultyCoefficientController
{
    /// <param name="levelRemoteInfo">null: neutral</param>
    public static void SetupCoefficients(BaseLevelRemoteInfo? levelRemoteInfo) { }

    /// <summary>A copy, for an enemy that begins a life.</summary>
    public static EnemyStatsCoefficient GetEnemyStatsCoefficient(bool isBoss) => new();
}
