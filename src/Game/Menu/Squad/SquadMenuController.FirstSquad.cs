namespace Game;

public partial class SquadMenuController
{
    /// <summary>The squad of a new player. A new list at each call.</summary>
    public static List<CardSavedInfo> DefaultCardsSavedInfo =>
    [
        new()
        {
            key = "FIRST_SOLDIER_KEY",
            characterType = PlayerUnitType.Soldier,
            cardLevel = 1,
            isEquipped = true,
            fieldPlaceIndex = 0,
            cardRarity = RarityType.Common,
        },
    ];
}
