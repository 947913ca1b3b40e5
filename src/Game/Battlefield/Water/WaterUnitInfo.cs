namespace Game;

/// <summary>How one body floats.</summary>
public sealed class WaterUnitInfo
{
    /// <summary>Metres below the surface at which it floats.</summary>
    public float bodyHeaviness;

    /// <summary>Metres that the waves carry it lower just now, and whether that grows.</summary>
    public float currentWaveYShake;
    public bool isAddToShakeYWave = true;
    public required Body rigidbody;

    /// <summary>Whose body it is, if anybody's.</summary>
    public BaseCharacter? character;

    /// <summary>To be given back when it leaves.</summary>
    public float startAngularDrag;

    /// <summary>The waves have gone on by so much.</summary>
    public void Shake(float amount, MinMaxValue range)
    {
        currentWaveYShake += isAddToShakeYWave ? amount : -amount;
        if (currentWaveYShake > range.maxValue)
            (currentWaveYShake, isAddToShakeYWave) = (2 * range.maxValue - currentWaveYShake, false);
        else if (currentWaveYShake < range.minValue)
            (currentWaveYShake, isAddToShakeYWave) = (range.minValue + MathF.Abs(currentWaveYShake - range.minValue), true);
    }
}
