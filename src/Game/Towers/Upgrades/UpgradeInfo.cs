namespace Game;

/// <summary>What a star costs.</summary>
public sealed class UpgradeInfo
{
    public int price;

    /// <summary>What one piece of currency is worth at the beginning of the payment.</summary>
    public int stackAmount = 30;

    /// <summary>Fired from then on, if the star asks for it.</summary>
    public ITemplate<BaseBullet>? exclusiveBullet;
}
