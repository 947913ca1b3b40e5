/*
 * Works out how light a road is at a place x, z in metres, for the green channel of the map in
 * Dabs. Of picks one of four patterns, which the painter there asks for each pixel, on several
 * threads at once; the patterns keep no state, so the order of calls is free. To close at the
 * seam, cells fit the span a whole number of times, and noise is asked at places stretched by
 * whole numbers.
 */
namespace Engine;

/// <summary>What one sees of a road's surface from near: above 0.5 lighter than the road, below it darker. It repeats without a seam.</summary>
internal static class RoadDabs
{
    public static Func<float, float, float> Of(RoadSurface surface) => surface switch
    {
        RoadSurface.Cobbles => Cobbles,
        RoadSurface.Planks => Planks,
        RoadSurface.Packed => Packed,
        _ => Earth,
    };

    /// <summary>Pebbles with their own small shadows, and shallow dips.</summary>
    private static float Earth(float x, float z)
    {
        const int Cells = 42;
        var (pebbleX, pebbleZ) = (x * Cells / Ground.DabSpan, z * Cells / Ground.DabSpan);
        var (column, row) = ((int)pebbleX, (int)pebbleZ);
        var dip = -0.32f * Noise.Step(0.56f, 0.78f, Dabs.Repeating(x, z));
        if (Noise.Hash(column + 71, row) < 0.72f)
            return 0.5f + 0.5f * dip;
        var radius = 0.09f + 0.13f * Noise.Hash(column, row);
        // The middle lies 0.3 to 0.7 into the cell and the radius is at most 0.22, so a pebble is
        // not cut off at the border.
        var away = new Vector2(pebbleX - column - 0.3f - 0.4f * Noise.Hash(column, row + 5), pebbleZ - row - 0.3f - 0.4f * Noise.Hash(column + 9, row));
        var shadow = away - new Vector2(0.07f, 0.05f);
        if (Length(away) < radius)
            return 0.9f;
        return 0.5f + 0.5f * (Length(shadow) < radius + 0.03f ? -0.55f : dip);

        static float Length(Vector2 of) => MathF.Sqrt(of.X * of.X * 0.7f + of.Y * of.Y);
    }

    /// <summary>Rounded stones in wavy rows, each of its own shade.</summary>
    private static float Cobbles(float x, float z)
    {
        const int Cells = 32;
        const float Joint = 0.09f;
        var up = z * Cells / Ground.DabSpan + 0.22f * (Dabs.Repeating(x * 2, z) - 0.5f);
        var row = (int)MathF.Floor(up);
        var along = x * Cells / Ground.DabSpan * 0.75f + (row & 1) * 0.5f;
        var column = (int)MathF.Floor(along);
        var wrappedColumn = column % (Cells * 3 / 4);
        // The wave moves up by as much as 0.11, so row can be -1 or 32; these become 31 and 0, and
        // stones match across the seam.
        var wrappedRow = (row + Cells) % Cells;
        var lean = 0.16f * (Noise.Hash(wrappedColumn, wrappedRow + 40) - 0.5f);
        var across = MathF.Abs(along - column - 0.5f + lean * 0.3f);
        var high = MathF.Abs(up - row - 0.5f);
        // Distance from an inner square of half side 0.22, which rounds the stone: it is whole up
        // to 0.19 and gone at 0.28.
        var corner = MathF.Sqrt(MathF.Pow(MathF.Max(0, across - 0.22f), 2) + MathF.Pow(MathF.Max(0, high - 0.22f), 2));
        var stone = Noise.Step(0.28f, 0.28f - Joint, corner);
        return float.Lerp(0.0f, 0.42f + 0.34f * Noise.Hash(wrappedColumn + 13, wrappedRow), stone);
    }

    /// <summary>Boards with dark gaps, and a nail at each end.</summary>
    private static float Planks(float x, float z)
    {
        const int Boards = 40, Lengths = 4;
        var up = z * Boards / Ground.DabSpan;
        var row = (int)up;
        var along = x * Lengths / Ground.DabSpan + Noise.Hash(row, 3);
        var board = (int)along;
        var gap = MathF.Min(up - row, row + 1 - up);
        // In metres, while gap counts in board widths of 0.4 m.
        var end = MathF.Min(along - board, board + 1 - along) * Ground.DabSpan / Lengths;
        if (gap < 0.07f || end < 0.03f)
            return 0;
        var nail = new Vector2(end - 0.12f, (up - row - 0.5f) * 0.4f).Length() < 0.03f;
        var grain = 0.12f * (Dabs.Repeating(x * 2, z * 20) - 0.5f);
        // The shift of a row can lead to board 4, which is board 0 again beyond the seam.
        return nail ? 0.1f : 0.34f + 0.28f * Noise.Hash(board % Lengths + 11, row) + grain;
    }

    /// <summary>
    /// Stays between 0.37 and 0.59, so the waves remain faint.
    /// </summary>
    private static float Packed(float x, float z) =>
        0.5f + 0.09f * Noise.Step(0.5f, 0.9f, Dabs.Repeating(x * 2, z * 2)) - 0.13f * Noise.Step(0.5f, 0.1f, Dabs.Repeating(x * 3, z * 2));
}
