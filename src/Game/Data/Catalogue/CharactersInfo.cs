namespace Game;

/// <summary>The soldiers' templates by weather.</summary>
public sealed class CharactersInfo(string name) : IAsset
{
    public List<UnitTypes> characters = [];

    public string Name { get; } = name;

    /// <summary>The squad: one entry for each card on the field.</summary>
    public List<PlayerUnitType> GetCharacterTypes() =>
        UnitCardsStorage.UnitsCards.Where(card => card.isEquipped).Select(card => card.characterType).ToList();

    public List<ITemplate<FollowerPlayer>>? GetCharactersByWeather(WeatherType weather) => characters.Find(types => types.weatherType == weather)?.characters;
}
