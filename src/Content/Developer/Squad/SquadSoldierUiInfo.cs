namespace Content;

/// <summary>One soldier of the <see cref="ChangeSquadDebugPopup"/>.</summary>
public sealed class SquadSoldierUiInfo : Component
{
    private const int MAX_CHARACTER_LEVEL = 10;

    public required Choice chooseTypeDropdown, chooseLevelDropdown, chooseRarityDropdown;
    public required Button removeDropDownButton;

    public event Action<SquadSoldierUiInfo>? OnRemoved;

    public PlayerUnitType CharacterType { get; private set; }
    public int CharacterLevel { get; private set; }
    public RarityType RarityType { get; private set; }

    /// <param name="selectedType">none for the first there is</param>
    /// <param name="level">−1 for the first</param>
    public void Initialize(CharactersInfo charactersInfo, PlayerUnitType selectedType, int level, RarityType rarityType)
    {
        var soldiers = charactersInfo.GetCharactersByWeather(WeatherType.Default) ?? [];
        PlayerUnitType[] types = [.. soldiers.Select(static soldier => soldier.Authored.characterType).Distinct()];
        CharacterType = selectedType == PlayerUnitType.None ? types[0] : selectedType;
        CharacterLevel = Math.Max(1, level);
        RarityType = rarityType;
        Offer(chooseTypeDropdown, types, CharacterType, type => CharacterType = type);
        Offer(chooseLevelDropdown, [.. Enumerable.Range(1, MAX_CHARACTER_LEVEL)], CharacterLevel, chosen => CharacterLevel = chosen, static level => $"{level} LVL.");
        Offer(chooseRarityDropdown, Enum.GetValues<RarityType>(), RarityType, rarity => RarityType = rarity);
    }

    protected override void Wake() => removeDropDownButton.Clicked += _ =>
    {
        OnRemoved?.Invoke(this);
        Node.Destroy();
    };

    private static void Offer<T>(Choice choice, T[] values, T chosen, Action<T> choose, Func<T, string>? name = null)
    {
        choice.Options = [.. values.Select(value => name?.Invoke(value) ?? $"{value}")];
        choice.Chosen = Math.Max(0, Array.IndexOf(values, chosen));
        choice.Changed += index => choose(values[index]);
    }
}
