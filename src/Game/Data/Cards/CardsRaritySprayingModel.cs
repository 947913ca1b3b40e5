namespace Game;

public sealed class CardsRaritySprayingModel
{
    public RarityType rarity;
    public int refund;
}
