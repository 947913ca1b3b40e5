namespace Game;

/// <summary>A coin, a gold bar or a piece of steel that lies about until somebody picks it up.</summary>
public class Resource : Component
{
    public Body? mainRigidbody;

    static Resource() => App.AtReset(static () => ForceMovePlayer = null);

    /// <summary>All pickups fly to this soldier, however far he is: after a win.</summary>
    public static FollowerPlayer? ForceMovePlayer { get; set; }

    public virtual CurrencyType CurrencyType => CurrencyType.None;
    public virtual int Amount => 0;
    public Body? MainRigidbody => mainRigidbody;
    public Collider? MainCollider => Get<Collider>();

    public virtual void Initialize(int count, bool isFromEnemy) { }

    /// <summary>Seconds by which it can be collected later.</summary>
    public void IncreaseFlyDelay(float delay) { }
}
