namespace Engine;

/// <summary>Ground with one height for each place: two triangles between each four measured points, solid from above.</summary>
internal sealed class HeightField
{
    /// <summary>Whoever is farther below the surface than this belongs under it.</summary>
    private const float Thickness = 1;

    private readonly float[] heights;
    private readonly int columns, rows;
    private readonly float spacing;

    public HeightField(Vector2 from, Vector2 to, float spacing, Func<float, float, float> height)
    {
        this.spacing = spacing;
        columns = Math.Max(1, (int)MathF.Ceiling((to.X - from.X) / spacing - 1e-3f));
        rows = Math.Max(1, (int)MathF.Ceiling((to.Y - from.Y) / spacing - 1e-3f));
        heights = new float[(columns + 1) * (rows + 1)];
        for (var row = 0; row <= rows; row++)
        {
            for (var column = 0; column <= columns; column++)
                heights[row * (columns + 1) + column] = height(from.X + column * spacing, from.Y + row * spacing);
        }
        Extent = new Extent(new Vector3(from.X, heights.Min(), from.Y), new Vector3(from.X + columns * spacing, heights.Max(), from.Y + rows * spacing));
    }

    public Extent Extent { get; }

    /// <summary>How high a point is over the surface, measured along its normal. False beside the land and deep below it.</summary>
    public bool Under(Vector3 point, out float height, out Vector3 normal)
    {
        height = 0;
        normal = Vector3.UnitY;
        if (point.X < Extent.Min.X || point.X > Extent.Max.X || point.Z < Extent.Min.Z || point.Z > Extent.Max.Z)
            return false;
        var x = (point.X - Extent.Min.X) / spacing;
        var z = (point.Z - Extent.Min.Z) / spacing;
        int column = Math.Min((int)x, columns - 1), row = Math.Min((int)z, rows - 1);
        var side = SideOf(column, row, isFar: x - column + z - row > 1);
        normal = side.Normal;
        height = (point.Y - side.At(point.X, point.Z)) * normal.Y;
        return height > -Thickness;
    }

    /// <summary>Where a ray first pierces the surface from above, as a share of its way.</summary>
    public bool Meets(Vector3 from, Vector3 along, out float share, out Vector3 normal)
    {
        share = 0;
        normal = Vector3.UnitY;
        // The stretch of the ray over the land, then cell by cell.
        float enter = 0, leave = 1;
        if (!Clip(from.X, along.X, Extent.Min.X, Extent.Max.X, ref enter, ref leave)
            || !Clip(from.Z, along.Z, Extent.Min.Z, Extent.Max.Z, ref enter, ref leave))
            return false;
        var start = from + along * enter;
        var column = Math.Clamp((int)((start.X - Extent.Min.X) / spacing), 0, columns - 1);
        var row = Math.Clamp((int)((start.Z - Extent.Min.Z) / spacing), 0, rows - 1);
        int right = along.X > 0 ? 1 : 0, far = along.Z > 0 ? 1 : 0;
        while (true)
        {
            var nextX = along.X == 0 ? float.MaxValue : (Extent.Min.X + (column + right) * spacing - from.X) / along.X;
            var nextZ = along.Z == 0 ? float.MaxValue : (Extent.Min.Z + (row + far) * spacing - from.Z) / along.Z;
            var next = float.MinNative(leave, float.MinNative(nextX, nextZ));
            if (MeetsCell(column, row, from, along, enter, next, ref share, ref normal))
                return true;
            if (next >= leave)
                return false;
            enter = next;
            if (nextX <= nextZ)
                column += right * 2 - 1;
            else
                row += far * 2 - 1;
            if (column < 0 || column >= columns || row < 0 || row >= rows)
                return false;
        }
    }

    private bool MeetsCell(int column, int row, Vector3 from, Vector3 along, float enter, float leave, ref float share, ref Vector3 normal)
    {
        const float Seam = 1e-4f; // so that nothing slips between two triangles
        var met = false;
        for (var half = 0; half < 2; half++)
        {
            var side = SideOf(column, row, isFar: half == 1);
            var over = from.Y - side.At(from.X, from.Z);
            var sinking = side.Slope.X * along.X + side.Slope.Y * along.Z - along.Y;
            if (sinking <= 0 || over < 0)
                continue;
            var at = over / sinking;
            if (at < enter - Seam || at > leave + Seam || at > 1 || (met && at >= share))
                continue;
            var place = from + along * at;
            var across = (place.X - Extent.Min.X + place.Z - Extent.Min.Z) / spacing - column - row;
            if (half == 0 ? across > 1 + Seam : across < 1 - Seam)
                continue;
            share = at;
            normal = side.Normal;
            met = true;
        }
        return met;
    }

    /// <summary>A triangle's plane, as a height at a known corner and the climb per metre along x and z.</summary>
    private readonly record struct Side(Vector3 Corner, Vector2 Slope)
    {
        public float At(float x, float z) => Corner.Y + (x - Corner.X) * Slope.X + (z - Corner.Z) * Slope.Y;

        public Vector3 Normal => Vector3.Normalize(new Vector3(-Slope.X, 1, -Slope.Y));
    }

    /// <summary>The half of a cell at its near left corner, or the far one.</summary>
    private Side SideOf(int column, int row, bool isFar)
    {
        var near = row * (columns + 1) + column;
        var beyond = near + columns + 1;
        float right = heights[near + 1], ahead = heights[beyond], left = Extent.Min.X + column * spacing, front = Extent.Min.Z + row * spacing;
        if (isFar)
        {
            var corner = heights[beyond + 1];
            return new Side(new Vector3(left + spacing, corner, front + spacing), new Vector2(corner - ahead, corner - right) / spacing);
        }
        var own = heights[near];
        return new Side(new Vector3(left, own, front), new Vector2(right - own, ahead - own) / spacing);
    }

    private static bool Clip(float from, float along, float least, float most, ref float enter, ref float leave)
    {
        if (along == 0)
            return from >= least && from <= most;
        float one = (least - from) / along, other = (most - from) / along;
        enter = float.MaxNative(enter, float.MinNative(one, other));
        leave = float.MinNative(leave, float.MaxNative(one, other));
        return enter <= leave;
    }
}
