namespace Content;

/// <summary>Draws the lines where a function of the place passes 0.</summary>
internal sealed class Outline
{
    /// <summary>Between two neighbouring points of the grid: to the right of its column and row, or upwards from there.</summary>
    private readonly record struct Side(int Column, int Row, bool IsUpright);

    private readonly Vector2 corner;
    private readonly float cell;
    private readonly float[,] values;

    /// <summary>Which sides the line joins; each piece stands here from both of its ends.</summary>
    private readonly Dictionary<Side, List<Side>> joined = [];

    private Outline(Vector2 corner, Vector2 size, float cell, Func<float, float, float> value)
    {
        this.corner = corner;
        this.cell = cell;
        values = new float[(int)(size.X / cell) + 1, (int)(size.Y / cell) + 1];
        Parallel.For(0, values.GetLength(1), row =>
        {
            for (var column = 0; column < values.GetLength(0); column++)
                values[column, row] = value(corner.X + column * cell, corner.Y + row * cell);
        });
    }

    /// <summary>Rows of points; a closed line ends where it began.</summary>
    public static List<List<Vector2>> Find(Vector2 corner, Vector2 size, float cell, Func<float, float, float> value)
    {
        var outline = new Outline(corner, size, cell, value);
        for (var row = 0; row + 1 < outline.values.GetLength(1); row++)
        {
            for (var column = 0; column + 1 < outline.values.GetLength(0); column++)
                outline.Cross(column, row);
        }
        var lines = new List<List<Vector2>>();
        while (outline.joined.Count > 0)
            lines.Add(outline.TakeLine());
        return lines;
    }

    /// <summary>Round a spot that nobody would notice.</summary>
    public static bool IsSpeck(List<Vector2> line)
    {
        const float Small = 1.6f;
        var size = line.Aggregate(Vector2.Max) - line.Aggregate(Vector2.Min);
        return MathF.Max(size.X, size.Y) < Small;
    }

    /// <summary>As few straight pieces as stay within the tolerance.</summary>
    public static IEnumerable<(Vector2 From, Vector2 To)> Simplify(List<Vector2> line, float tolerance)
    {
        var start = 0;
        for (var end = 2; end < line.Count; end++)
        {
            if (Strays(line, start, end) <= tolerance)
                continue;
            yield return (line[start], line[end - 1]);
            start = end - 1;
        }
        if (start < line.Count - 1)
            yield return (line[start], line[^1]);
    }

    /// <summary>Joins those sides of one cell between whose ends the value passes 0: none, two or all four.</summary>
    private void Cross(int column, int row)
    {
        Side? open = null;
        foreach (var side in (ReadOnlySpan<Side>)[new(column, row, false), new(column + 1, row, true), new(column, row + 1, false), new(column, row, true)])
        {
            var (first, second) = Ends(side);
            if (first < 0 == second < 0)
                continue;
            if (open is { } other)
            {
                Join(side, other);
                Join(other, side);
            }
            open = open is null ? side : null;
        }
    }

    private void Join(Side from, Side to)
    {
        if (!joined.TryGetValue(from, out var ends))
            joined[from] = ends = new List<Side>(2);
        ends.Add(to);
    }

    private void Part(Side from, Side to)
    {
        if (joined[from].Remove(to) && joined[from].Count == 0)
            joined.Remove(from);
    }

    /// <summary>An open line is followed from one of its ends.</summary>
    private List<Vector2> TakeLine()
    {
        var side = joined.FirstOrDefault(static pair => pair.Value.Count == 1, joined.First()).Key;
        var line = new List<Vector2> { Place(side) };
        while (joined.TryGetValue(side, out var ends))
        {
            var next = ends[^1];
            Part(side, next);
            Part(next, side);
            line.Add(Place(next));
            side = next;
        }
        return line;
    }

    private (float First, float Second) Ends(Side side) =>
        (values[side.Column, side.Row], side.IsUpright ? values[side.Column, side.Row + 1] : values[side.Column + 1, side.Row]);

    private Vector2 Place(Side side)
    {
        var (first, second) = Ends(side);
        var share = first / (first - second);
        return corner + cell * new Vector2(side.Column + (side.IsUpright ? 0 : share), side.Row + (side.IsUpright ? share : 0));
    }

    private static float Strays(List<Vector2> line, int start, int end)
    {
        var along = line[end] - line[start];
        var length = along.Length();
        var most = 0f;
        for (var i = start + 1; i < end; i++)
        {
            var aside = line[i] - line[start];
            most = MathF.Max(most, length < 1e-4f ? aside.Length() : MathF.Abs(along.X * aside.Y - along.Y * aside.X) / length);
        }
        return most;
    }
}
