namespace Content;

/// <summary>Marks somebody on the ground, so that he is found in any crowd; also where he is about to land.</summary>
public sealed class FootRing(BaseCharacter unit, Colour colour) : FlatThing
{
    /// <summary>Metres: whoever is higher flies, and casts his ring on the ground.</summary>
    private const float Flying = 1;
    private const float Radius = 0.52f;

    public static readonly Colour Ours = new(0.45f, 0.72f, 1, 0.75f), Theirs = new(1, 0.93f, 0.75f, 0.6f);

    /// <summary>Where he would be lost to sight without it; everywhere, unless set.</summary>
    public WeatherType OnlyIn { get; init; } = WeatherType.Any;

    protected override void AddTo(Puffs puffs)
    {
        var place = Node.Position;
        var isHere = unit is { IsAlive: true, Model: { IsOn: true } model } && model.Parent == Node; // and not on a helicopter's skid
        if (isHere && (OnlyIn == WeatherType.Any || OnlyIn == LevelManager.Weather))
            puffs.Mark(Puff.Circle, place.Y > Flying ? place with { Y = 0 } : place, Radius, colour);
    }
}
