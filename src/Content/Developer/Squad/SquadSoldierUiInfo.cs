/*
 * Offers one soldier's type, level and rarity in three lists, each writing its choice to a
 * property at once. The popup reads these properties when it applies the squad or copies the last
 * row, and hears of a removal through OnRemoved.
 */
namespace Content;

/// <summary>One soldier of the <see cref="ChangeSquadDebugPopup"/>.</summary>
public sealed class SquadSoldierUiInfo : Piece
{
    /// <param name="type">none for the first there is</param>
    /// <param name="level">−1 for the first</param>
    public SquadSoldierUiInfo(PlayerUnitType type, int level, RarityType rarity)
    {
        var soldiers = SquadTemplate.Characters.GetCharactersByWeather(WeatherType.Default) ?? [];
        // Soldiers may share a type, so each type is offered once. The fallback for None needs at
        // least one.
        PlayerUnitType[] types = [.. soldiers.Select(static soldier => soldier.Authored.characterType).Distinct()];
        CharacterType = type == PlayerUnitType.None ? types[0] : type;
        // −1 and 0 both become 1, the lowest level offered.
        CharacterLevel = Math.Max(1, level);
        RarityType = rarity;
        var levels = Enumerable.Range(1, UnitCardsInfoManager.GetMaxUpgradeLevel(CharacterType));
        Rect = new Rect(Length.Full, 60);
        Components.Add(new Row { Gap = 12 });
        Children.Add(
            Offer(types, CharacterType, chosen => CharacterType = chosen),
            Offer([.. levels], CharacterLevel, chosen => CharacterLevel = chosen, static number => $"{number} LVL."),
            Offer(Enum.GetValues<RarityType>(), RarityType, chosen => RarityType = chosen),
            Sheet.Key("Remove", Remove));
    }

    public event Action<SquadSoldierUiInfo>? OnRemoved;

    public PlayerUnitType CharacterType { get; private set; }
    public int CharacterLevel { get; private set; }
    public RarityType RarityType { get; private set; }

    private static Choice Offer<T>(T[] values, T chosen, Action<T> choose, Func<T, string>? name = null)
    {
        // IndexOf gives −1 for a value that is not offered, and Max makes that 0, the first entry.
        // The handler is joined afterwards, so this start does not call choose.
        var choice = new Choice([.. values.Select(value => name?.Invoke(value) ?? $"{value}")]) { Chosen = Math.Max(0, Array.IndexOf(values, chosen)) };
        choice.Changed += index => choose(values[index]);
        return choice;
    }

    private void Remove()
    {
        OnRemoved?.Invoke(this);
        Node.Destroy();
    }
}
