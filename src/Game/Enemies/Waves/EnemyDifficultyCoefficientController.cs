namespace Game;

/// <summary>How strong the enemies of the running level are.</summary>
public static class EnemyDifficultyCoefficientController
{
    /// <param name="levelRemoteInfo">null: neutral</param>
    public static void SetupCoefficients(BaseLevelRemoteInfo? levelRemoteInfo) { }
}
