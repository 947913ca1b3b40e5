namespace Game;

/// <summary>Which soldier, tower or skill a reward gives when it leaves that open.</summary>
public enum RewardDropType
{
    None = 0,
    Random = 1,
    LessCount = 2,
    MoreCount = 3,
    Opened = 4,
    Closed = 5,
}
