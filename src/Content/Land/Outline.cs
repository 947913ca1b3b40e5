namespace Content;

/// <summary>Draws the line where a function of the place passes 0.</summary>
internal static class Outline
{
    /// <summary>Closed or open rows of points, none closer than the cells allow.</summary>
    public static IEnumerable<List<Vector2>> Find(Vector2 corner, Vector2 size, float cell, Func<float, float, float> value)
    {
        var (columns, rows) = ((int)(size.X / cell) + 1, (int)(size.Y / cell) + 1);
        var values = new float[columns, rows];
        Parallel.For(0, rows, row =>
        {
            for (var column = 0; column < columns; column++)
                values[column, row] = value(corner.X + column * cell, corner.Y + row * cell);
        });

        // Each cell joins the sides that the line crosses; a side is known by its cell and by whether it stands upright.
        var next = new Dictionary<(int, int, bool), List<(int, int, bool)>>();
        for (var row = 0; row + 1 < rows; row++)
        {
            for (var column = 0; column + 1 < columns; column++)
                Join(column, row);
        }
        while (next.Count > 0)
            yield return Follow();

        void Join(int column, int row)
        {
            var crossed = new List<(int, int, bool)>(4);
            foreach (var side in (ReadOnlySpan<(int, int, bool)>)[(column, row, false), (column + 1, row, true), (column, row + 1, false), (column, row, true)])
            {
                var (first, second) = Ends(side);
                if (first < 0 != second < 0)
                    crossed.Add(side);
            }
            for (var i = 0; i + 1 < crossed.Count; i += 2)
            {
                Link(crossed[i], crossed[i + 1]);
                Link(crossed[i + 1], crossed[i]);
            }
        }

        void Link((int, int, bool) from, (int, int, bool) to)
        {
            if (!next.TryGetValue(from, out var links))
                next[from] = links = new List<(int, int, bool)>(2);
            links.Add(to);
        }

        List<Vector2> Follow()
        {
            // An open line is best begun at one of its ends.
            var side = next.FirstOrDefault(static pair => pair.Value.Count == 1, next.First()).Key;
            var first = Place(side);
            var line = new List<Vector2> { first };
            while (next.TryGetValue(side, out var links) && links.Count > 0)
            {
                var onwards = links[^1];
                links.RemoveAt(links.Count - 1);
                if (links.Count == 0)
                    next.Remove(side);
                if (next.TryGetValue(onwards, out var back))
                {
                    back.Remove(side);
                    if (back.Count == 0)
                        next.Remove(onwards);
                }
                side = onwards;
                line.Add(Place(side));
            }
            return line;
        }

        (float, float) Ends((int Column, int Row, bool IsUpright) side) =>
            (values[side.Column, side.Row], side.IsUpright ? values[side.Column, side.Row + 1] : values[side.Column + 1, side.Row]);

        Vector2 Place((int Column, int Row, bool IsUpright) side)
        {
            var (first, second) = Ends(side);
            var share = first / (first - second);
            return corner + cell * new Vector2(side.Column + (side.IsUpright ? 0 : share), side.Row + (side.IsUpright ? share : 0));
        }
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
