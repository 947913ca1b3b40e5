namespace Game;

/// <summary>What a trap costs, and the worth of the first piece that is paid.</summary>
public readonly record struct PricesAndStackAmounts(int price, int stackAmount);
