namespace Game;

public sealed class RimAnimationInfo
{
    /// <summary>Bands a second.</summary>
    public float changeUVSpeed;

    /// <summary>The light along the edges swells again and again.</summary>
    public bool isChangeRimPower;
    public MinMaxValue rimPowerRange = new();
    public TweenAnimationInfo changeRimPowerAnimationInfo = new();
}
