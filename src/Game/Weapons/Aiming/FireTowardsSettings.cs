namespace Game;

/// <summary>How a shooter leads a moving target.</summary>
public sealed class FireTowardsSettings
{
    /// <summary>Aims where the shot will meet it. Else it aims ahead by a length that only the target's speed decides.</summary>
    public bool isPredictedCalculation;

    public float enemySpeedCoefficient = 0.025f;

    /// <summary>Metres ahead at that speed.</summary>
    public float zOffsetForCoefficient = 0.35f;
}
