using System.Collections;

namespace Content;

/// <summary>One kind of soldier, dressed for each weather. Every figure has a skin for each rank.</summary>
/// <param name="make">of a name and a weather</param>
public sealed class WeatherFigures(string family, string kind, Func<string, WeatherType, Figure> make) : IEnumerable<IAsset>
{
    public WeatherFigures(string family, string kind, Outfit outfit) : this(family, kind, (name, weather) => Troop.Make(name, Wardrobe.Ranks(weather switch
    {
        WeatherType.Winter => Wardrobe.ForWinter(outfit),
        WeatherType.Desert => Wardrobe.ForDesert(outfit),
        _ => outfit,
    })))
    {
    }

    public Figure Default { get; } = make($"{family}/{kind}", WeatherType.Default);
    public Figure Winter { get; } = make($"{family}/Winter/{kind}", WeatherType.Winter);
    public Figure Desert { get; } = make($"{family}/Desert/{kind}", WeatherType.Desert);

    public static implicit operator Figure(WeatherFigures figures) => figures.Default;

    public Figure In(WeatherType weather) => weather switch
    {
        WeatherType.Winter => Winter,
        WeatherType.Desert => Desert,
        _ => Default,
    };

    public IEnumerator<IAsset> GetEnumerator() => ((IEnumerable<IAsset>)[Default, Winter, Desert]).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
