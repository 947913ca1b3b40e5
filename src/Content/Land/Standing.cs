namespace Content;

/// <summary>Round things that stand on a land, found by place.</summary>
internal sealed class Standing
{
    private const float Cell = 4;

    /// <summary>No thing reaches farther than into the next cell.</summary>
    private const float Widest = Cell / 1.6f;

    private static readonly List<(Vector2 At, float Radius)> none = [];
    private readonly Dictionary<(int, int), List<(Vector2 At, float Radius)>> cells = [];

    public void Add(Vector2 at, float radius)
    {
        radius = MathF.Min(radius, Widest);
        var (column, row) = CellOf(at.X, at.Y);
        for (var x = column - 1; x <= column + 1; x++)
        {
            for (var z = row - 1; z <= row + 1; z++)
            {
                if (!cells.TryGetValue((x, z), out var members))
                    cells[(x, z)] = members = [];
                members.Add((at, radius));
            }
        }
    }

    /// <summary>All whose reach may include this place.</summary>
    public List<(Vector2 At, float Radius)> Near(float x, float z) => cells.TryGetValue(CellOf(x, z), out var members) ? members : none;

    public bool IsFree(Vector2 at, float radius)
    {
        foreach (var (other, reach) in Near(at.X, at.Y))
        {
            if (Vector2.Distance(other, at) < reach + radius)
                return false;
        }
        return true;
    }

    private static (int, int) CellOf(float x, float z) => ((int)MathF.Floor(x / Cell), (int)MathF.Floor(z / Cell));
}
