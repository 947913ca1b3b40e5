namespace Content;

/// <summary>
/// Six riflemen who come over the water and land beside the lane, as seen from above: <c>new([new Boat(From: (14, 40), To: (7, 36)), 4 * Snipers])</c>
/// </summary>
public sealed record Boat((float X, float Z) From, (float X, float Z) To)
{
    private static readonly Foe crew = new Carrier(Enemies.LandingBoat, crew: 6) { Gap = 4 };

    public static implicit operator Party(Boat boat) => new(1, crew) { Boat = boat };

    /// <summary>Over the water to the shore, and then along the lane.</summary>
    internal List<Node> Lay(List<Node> lane, Node level)
    {
        var (sea, shore) = (new Node("Sea") { LocalPosition = Place(From) }, new Node("Shore") { LocalPosition = Place(To) });
        level.Children.Add(sea, shore);
        var nearest = lane.MinBy(point => Vector3.Distance(point.LocalPosition, shore.LocalPosition))!;
        return [sea, shore, .. lane[lane.IndexOf(nearest)..]];
    }

    /// <summary>It lies in the level and waits for its wave.</summary>
    internal static LandingBoatUnit Launch(List<Node> way, Node level)
    {
        var node = Enemies.LandingBoat.Build();
        node.LocalPosition = way[0].LocalPosition;
        level.Children.Add(node);
        var boat = node.Need<LandingBoatUnit>();
        (boat.endBoatPlace, boat.enemyPath) = (way[1], way[2..]);
        return boat;
    }

    private static Vector3 Place((float X, float Z) point) => new(point.X, 0, point.Z);
}
