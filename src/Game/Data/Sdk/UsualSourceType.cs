namespace Game;

/// <summary>What the player gave for something.</summary>
public enum UsualSourceType
{
    Free = 1,
    Ads = 2,
    SoftCurrency = 3,
    HardCurrency = 4,
}
