namespace Game;

public sealed class UnitTypes
{
    public WeatherType weatherType;
    public List<ITemplate<FollowerPlayer>> characters = [];
}
