namespace Content;

/// <summary>One number for each place of a land, kept on a grid and smooth in between.</summary>
public sealed class Field
{
    public const float Cell = 0.25f;

    private readonly float[] values;
    private readonly Vector2 corner;

    /// <param name="corner">The corner with the least x and z.</param>
    public Field(Vector2 corner, Vector2 size, Func<float, float, float> value)
    {
        this.corner = corner;
        Columns = (int)(size.X / Cell) + 1;
        Rows = (int)(size.Y / Cell) + 1;
        values = new float[Columns * Rows];
        Parallel.For(0, Rows, row =>
        {
            for (var column = 0; column < Columns; column++)
                values[row * Columns + column] = value(corner.X + column * Cell, corner.Y + row * Cell);
        });
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>Beyond the edge, the value at the edge.</summary>
    public float this[int column, int row] => values[Math.Clamp(row, 0, Rows - 1) * Columns + Math.Clamp(column, 0, Columns - 1)];

    public float At(float x, float z)
    {
        var column = Math.Clamp((x - corner.X) / Cell, 0, Columns - 1.01f);
        var row = Math.Clamp((z - corner.Y) / Cell, 0, Rows - 1.01f);
        var first = (int)row * Columns + (int)column;
        var (across, up) = (column - (int)column, row - (int)row);
        return float.Lerp(
            float.Lerp(values[first], values[first + 1], across),
            float.Lerp(values[first + Columns], values[first + Columns + 1], across), up);
    }
}
