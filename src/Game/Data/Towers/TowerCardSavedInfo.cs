/*
 * Holds a tower kind's level and cards; a new record has level 1 and no cards.
 */
namespace Game;

public sealed class TowerCardSavedInfo
{
    public int levelNumber = 1;
    public int cardsCount;

    /// <summary>
    /// A shallow copy is enough while the fields are plain numbers.
    /// </summary>
    public TowerCardSavedInfo GetCopy() => (TowerCardSavedInfo)MemberwiseClone();
}
