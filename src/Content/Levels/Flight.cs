namespace Content;

/// <summary>
/// Gliders who take a way of their own, over water and walls, as seen from above: <c>new([new Flight(6, (12, 48), (10, 12), (2, 3))])</c>
/// </summary>
public sealed record Flight(int Count, params (float X, float Z)[] Way)
{
    private static readonly Foe glider = new Carrier(Enemies.GliderSoldier, crew: 1) { Gap = 1.6f, Sides = [-1.4f, 1.4f, 0] };

    public static implicit operator Party(Flight flight) => new(flight.Count, glider) { Flight = flight };

    /// <summary>It ends in the base, as all lanes do.</summary>
    internal List<Node> Lay(Node level)
    {
        var points = Way.Append((BattleMap.Base.X, BattleMap.Base.Y))
            .Select(static point => new Node("Flight") { LocalPosition = new Vector3(point.Item1, 0, point.Item2) }).ToList();
        foreach (var point in points)
            level.Children.Add(point);
        return points;
    }
}
