using System.Collections;

namespace Content;

/// <summary>One kind of soldier, dressed for each weather. Every figure has a skin for each rank.</summary>
public sealed class WeatherFigures(string family, string kind, Outfit outfit) : IEnumerable<IAsset>
{
    public Figure Default { get; } = Make($"{family}/{kind}", outfit);
    public Figure Winter { get; } = Make($"{family}/Winter/{kind}", Wardrobe.ForWinter(outfit));
    public Figure Desert { get; } = Make($"{family}/Desert/{kind}", Wardrobe.ForDesert(outfit));

    public static implicit operator Figure(WeatherFigures figures) => figures.Default;

    public Figure In(WeatherType weather) => weather switch
    {
        WeatherType.Winter => Winter,
        WeatherType.Desert => Desert,
        _ => Default,
    };

    public IEnumerator<IAsset> GetEnumerator() => ((IEnumerable<IAsset>)[Default, Winter, Desert]).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static Figure Make(string name, Outfit outfit) => Troop.Make(name, Wardrobe.Ranks(outfit));
}
