namespace Game;

/// <summary>Where a bomber drops its bombs: evenly spaced places on the road of the enemies, from one of them back to where they come from.</summary>
public static class BombingRun
{
    private const float Nothing = 1e-5f;

    /// <param name="points">of the road that leads to where the run begins</param>
    public static Vector3[] Plan(List<Node> points, Vector3 start, int count, float spacing) =>
        Plan([.. points.Select(static point => point.Position), start], count, spacing);

    /// <param name="route">as the enemies walk it; the run begins at its last place</param>
    /// <param name="count">places, the first one among them; a road that is too short goes straight on</param>
    public static Vector3[] Plan(IReadOnlyList<Vector3> route, int count, float spacing)
    {
        var run = new List<Vector3> { route[^1] };
        var next = route.Count - 1;
        for (var step = 1; step < count; step++)
            GoOn(run, route, ref next, spacing);
        return [.. run];
    }

    /// <summary>The whole stretch between two of the road's points is compared with what is left of the way, also from within it.</summary>
    private static void GoOn(List<Vector3> run, IReadOnlyList<Vector3> route, ref int next, float rest)
    {
        var place = run[^1];
        while (!FloatExtensions.Approximately(rest, 0))
        {
            if (next < 1)
            {
                run.Add(run[^1] + Ahead(run) * rest);
                return;
            }
            var stretch = route[next - 1] - route[next];
            var length = stretch.Length();
            if (length > rest)
            {
                run.Add(place + Direction(stretch) * rest);
                return;
            }
            place = route[next - 1];
            rest = MathF.Max(rest - length, 0);
            next--;
        }
    }

    private static Vector3 Ahead(List<Vector3> run) => run.Count > 1 ? Direction(run[^1] - run[^2]) : Vector3.UnitZ;

    internal static Vector3 Direction(Vector3 way) => way.Length() > Nothing ? Vector3.Normalize(way) : Vector3.Zero;
}
