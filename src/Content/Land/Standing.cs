namespace Content;

/// <summary>Round things that stand on a land, found by place.</summary>
internal sealed class Standing
{
    private const float Cell = 4;

    /// <summary>Shade reaches farther than the thing itself, and newcomers have a size of their own.</summary>
    private const float Shade = 1.6f, LargestNewcomer = 1.4f;

    private static readonly List<(Vector2 At, float Radius)> none = [];
    private readonly Dictionary<(int, int), List<(Vector2 At, float Radius)>> cells = [];

    public void Add(Vector2 at, float radius)
    {
        var reach = MathF.Max(radius * Shade, radius + LargestNewcomer);
        var (firstColumn, firstRow) = CellOf(at.X - reach, at.Y - reach);
        var (lastColumn, lastRow) = CellOf(at.X + reach, at.Y + reach);
        for (var x = firstColumn; x <= lastColumn; x++)
        {
            for (var z = firstRow; z <= lastRow; z++)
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
