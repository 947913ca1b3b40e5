namespace Game;

/// <summary>Factors of what enemies are and drop.</summary>
public sealed class EnemyStatsCoefficient
{
    public float healthCoefficient = 1;
    public float damageCoefficient = 1;
    public float speedCoefficient = 1;
    public float collectedSteelsCoefficient = 1;

    public EnemyStatsCoefficient Copy() => (EnemyStatsCoefficient)MemberwiseClone();

    /// <summary>Changes its left side and returns it. Pass a copy where that must stay as it is.</summary>
    public static EnemyStatsCoefficient operator *(EnemyStatsCoefficient a, EnemyStatsCoefficient b)
    {
        a.healthCoefficient *= b.healthCoefficient;
        a.damageCoefficient *= b.damageCoefficient;
        a.speedCoefficient *= b.speedCoefficient;
        a.collectedSteelsCoefficient *= b.collectedSteelsCoefficient;
        return a;
    }
}
