namespace Game;

public class Resource : Component
{
    static Resource() => App.AtReset(static () => ForceMovePlayer = null);

    /// <summary>All pickups fly to this soldier, however far he is: after a win.</summary>
    public static FollowerPlayer? ForceMovePlayer { get; set; }

    public virtual CurrencyType CurrencyType => CurrencyType.None;
    public virtual int Amount => 0;

    public virtual void Initialize(int count, bool isFromEnemy) { }
}
