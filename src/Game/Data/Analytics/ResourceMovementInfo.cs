namespace Game;

public struct ResourceMovementInfo
{
    /// <summary>"income" or "outcome".</summary>
    public string movement;
    public string resource;
    public string classType;
    public int amount;
    public int amountTotal;
    public string source;
}
