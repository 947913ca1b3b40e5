namespace Content;

/// <summary>Keeps boats on the water. Where soldiers can walk, a boat runs aground and they get out; elsewhere it only rubs along the bank.</summary>
internal static class Shores
{
    private const float Cell = 0.8f, Tolerance = 0.2f;

    /// <summary>Metres from the edge at which they stand who get out, at least and at most, and for which the ground must be dry and open there.</summary>
    private const float Inland = 3, Farthest = 6, Dry = 2, Room = 0.6f;

    /// <summary>Metres before the place where the enemy appears.</summary>
    private const float End = 12;

    /// <summary>Metres into the water, so that a bow does not lie on the sand.</summary>
    private const float Bow = 0.9f;

    /// <summary>Metres from the wall that stops a boat's middle to what lies before its prow.</summary>
    private const float Prow = 1.8f;

    /// <summary>Jetties are shores, too.</summary>
    private const float Jetty = 0.3f;

    public static Node Build(LandPlan plan)
    {
        var water = Distances.ToWater(plan);
        var road = Distances.ToRoads(plan);
        var open = Distances.ToOpenGround(plan);
        var shores = new Node("Shores");
        foreach (var line in Outline.Find(new Vector2(-24, -14), new Vector2(48, plan.Map.End + 14), Cell, Edge))
        {
            foreach (var (from, to) in Outline.Simplify(line, Tolerance))
                shores.Children.Add(Wall(from, to));
        }
        var end = plan.Map.End - End + Prow;
        foreach (var buoy in Frontier.Buoys(end, x => water(x, end) < 0))
            shores.Children.Add(buoy);
        return shores;

        float Edge(float x, float z) => MathF.Max(MathF.Max(water(x, z) + Bow, Jetty - road(x, z)), z - plan.Map.End + End);

        Node Wall(Vector2 from, Vector2 to)
        {
            var (middle, along) = ((from + to) / 2, to - from);
            var aside = Vector2.Normalize(new Vector2(along.Y, -along.X));
            if (Edge(middle.X + aside.X, middle.Y + aside.Y) < Edge(middle.X - aside.X, middle.Y - aside.Y))
                aside = -aside;
            var wall = Rails.Wall(from, to);
            for (var away = Inland; away <= Farthest; away++)
            {
                var ashore = middle + aside * away;
                if (open(ashore.X, ashore.Y) > -Room || water(ashore.X, ashore.Y) < Dry)
                    continue;
                wall.Components.Add(new GroundObstacle { ashore = new Vector3(aside.X, 0, aside.Y) * away });
                break;
            }
            return wall;
        }
    }
}
