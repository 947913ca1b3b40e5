namespace Content;

/// <summary>Marks the player's own on the ground, so that they are found in any crowd; also where one is about to land.</summary>
public sealed class FootRing(BaseCharacter unit) : FlatThing
{
    /// <summary>Metres: whoever is higher flies, and casts his ring on the ground.</summary>
    private const float Flying = 1;
    private const float Radius = 0.52f;

    private static readonly Colour colour = new(0.45f, 0.72f, 1, 0.75f);

    protected override void AddTo(Puffs puffs)
    {
        var place = Node.Position;
        if (unit is { IsAlive: true, Model: not { IsOn: false } })
            puffs.Mark(Puff.Circle, place.Y > Flying ? place with { Y = 0 } : place, Radius, colour);
    }
}
