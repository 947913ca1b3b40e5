namespace Game;

/// <summary>Upgrade cards that a soldier card gives back when it is given up.</summary>
public sealed class CardsSprayingModel
{
    public PlayerUnitType characterType;
    public List<CardsRaritySprayingModel> cardsRefunds = [];
}
