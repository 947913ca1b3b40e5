namespace Content;

/// <summary>
/// Six riflemen who come over the water and land beside the lane, as seen from above: <c>new([new Boat(From: (14, 40), To: (7, 36)), 4 * Snipers])</c>
/// </summary>
public sealed record Boat((float X, float Z) From, (float X, float Z) To)
{
    private static readonly Foe crew = new Carrier(Enemies.LandingBoat, crew: 6) { Gap = 4 };

    public static implicit operator Party(Boat boat) => new(1, crew) { Boat = boat };

    /// <summary>It lies in the level and waits for its wave.</summary>
    internal LandingBoatUnit Launch(List<Node> lane, Node level)
    {
        var node = Enemies.LandingBoat.Build();
        var shore = new Node("Shore") { LocalPosition = Place(To) };
        node.LocalPosition = Place(From);
        level.Children.Add(node, shore);
        var boat = node.Need<LandingBoatUnit>();
        var nearest = lane.MinBy(point => Vector3.Distance(point.LocalPosition, shore.LocalPosition))!;
        (boat.endBoatPlace, boat.enemyPath) = (shore, lane[lane.IndexOf(nearest)..]);
        return boat;
    }

    private static Vector3 Place((float X, float Z) point) => new(point.X, 0, point.Z);
}
