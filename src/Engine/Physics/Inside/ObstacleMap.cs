namespace Engine;

/// <summary>
/// Where the fixed solids of a layer stand, as running sums over a grid: four reads tell that none lies between two points,
/// which is true of most rays.
/// </summary>
internal sealed class ObstacleMap
{
    private const float LeastCell = 0.5f;
    /// <summary>So that a sum fits into two bytes.</summary>
    private const float MostCells = 60_000;

    /// <summary>The occupied cells left of and before each corner of the grid.</summary>
    private ushort[] sums = new ushort[4];
    private Vector2 corner, last;
    private float perMetre;
    private int width = 2;

    /// <summary>Nothing stands in the rectangle around a ray's way.</summary>
    public bool IsClear(in Vector3 from, in Vector3 along, float radius)
    {
        var start = new Vector2(from.X, from.Z) - corner;
        var end = start + new Vector2(along.X, along.Z);
        var low = Vector2.ClampNative((Vector2.MinNative(start, end) - new Vector2(radius)) * perMetre, Vector2.Zero, last);
        var high = Vector2.ClampNative((Vector2.MaxNative(start, end) + new Vector2(radius)) * perMetre, Vector2.Zero, last);
        int left = At(low.X), right = At(high.X) + 1, near = At(low.Y) * width, far = (At(high.Y) + 1) * width;
        return (ushort)(sums[far + right] - sums[far + left] - sums[near + right] + sums[near + left]) == 0;
    }

    public void Draw(ReadOnlySpan<Extent> rooms)
    {
        var all = rooms.Length == 0 ? default : Extent.Nowhere;
        foreach (ref readonly var room in rooms)
            all = all.With(room);
        var size = all.Max - all.Min;
        var cell = MathF.Max(LeastCell, MathF.Sqrt(size.X * size.Z / MostCells) * 1.1f);
        perMetre = 1 / cell;
        corner = new Vector2(all.Min.X, all.Min.Z) - new Vector2(cell * 1.5f); // a free rim takes in all that lies outside
        int columns = (int)(size.X * perMetre) + 4, rows = (int)(size.Z * perMetre) + 4;
        last = new Vector2(columns - 1, rows - 1);
        width = columns + 1;
        sums = new ushort[width * (rows + 1)];
        foreach (ref readonly var room in rooms)
        {
            int left = At((room.Min.X - corner.X) * perMetre), right = At((room.Max.X - corner.X) * perMetre);
            int near = At((room.Min.Z - corner.Y) * perMetre), far = At((room.Max.Z - corner.Y) * perMetre);
            for (var row = near; row <= far; row++)
                sums.AsSpan((row + 1) * width + left + 1, right - left + 1).Fill(1);
        }
        for (var row = 1; row <= rows; row++)
        {
            var here = 0;
            for (var column = 1; column <= columns; column++)
            {
                var place = row * width + column;
                here += sums[place];
                sums[place] = (ushort)(here + sums[place - width]);
            }
        }
    }

    private static int At(float cells) => float.ConvertToIntegerNative<int>(cells);
}
