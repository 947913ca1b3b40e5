namespace Game;

/// <summary>Where an enemy will be soon, and the points of his road that lie behind him then.</summary>
internal sealed record Forecast(Vector3 Place, List<Node> RoadBehind)
{
    /// <summary>Metres.</summary>
    private const float Pace = 0.5f, SafeForSquad = 5;

    /// <summary>He goes on as fast as now, until he can fight the squad, or is so near that no bomb should fall there.</summary>
    public static Forecast Of(Enemy enemy, float seconds)
    {
        var place = enemy.Position;
        if (enemy.MoveInfo is not { } road)
            return new(place, []);
        var next = road.currentPointIndex;
        var squad = PlayerController.Instance.Position;
        var nearest = MathF.Max(SafeForSquad, enemy.AttackActivator.Radius);
        var metres = enemy.IsInFight ? 0 : enemy.Rigidbody!.Velocity.Length() * seconds;
        for (; metres > 0 && next < road.points.Count && Vector3.Distance(place, squad) > nearest; metres -= Pace)
        {
            var way = (road.points[next].Position - place) with { Y = 0 };
            if (way.Length() < Pace)
                next++;
            else
                place += way.ToDirection() * Pace;
        }
        return new(place, road.points[..next]);
    }
}
