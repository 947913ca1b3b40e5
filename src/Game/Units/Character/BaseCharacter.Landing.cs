namespace Game;

/// <summary>Coming down from the sky.</summary>
public abstract partial class BaseCharacter
{
    public ITemplate<Parashute>? parachutePrefab;

    /// <summary>Metres above the ground where the model begins.</summary>
    public float respawnOffset = 5;

    /// <summary>Seconds.</summary>
    public float respawnFlyDuration = 3;
    public Curve flyCurve = Curve.Line();

    /// <summary>Degrees.</summary>
    public float respawnRotationStrength = 30, respawnRotationRandomness = 90;
    public int respawnRotationVibrato = 3;

    protected bool isLanded;

    public event Action? OnParachuteLanded;

    protected virtual void OnParachuteLand() => OnParachuteLanded?.Invoke();
}
