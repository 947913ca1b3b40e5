namespace Content;

/// <summary>
/// Turns heights into a mesh: fine where the land is broken, one square a metre where it is even. Even squares take the corners of fine
/// neighbours into their rim, so that no cracks open.
/// </summary>
internal sealed class GroundMesh
{
    /// <summary>Grid steps along the side of a square.</summary>
    private const int Fine = 4;

    private readonly Terrain terrain;
    private readonly Field heights;
    private readonly Paint cliff;
    private readonly int columns, rows;
    private readonly bool[] isBroken;
    private readonly int[] corners;
    private readonly MeshBuilder mesh = new();

    private GroundMesh(Terrain terrain, Paint cliff)
    {
        this.terrain = terrain;
        this.cliff = cliff;
        heights = terrain.Heights;
        columns = (heights.Columns - 1) / Fine;
        rows = (heights.Rows - 1) / Fine;
        isBroken = new bool[columns * rows];
        corners = new int[heights.Columns * heights.Rows];
    }

    public static MeshBuilder Build(Terrain terrain, Paint cliff)
    {
        var builder = new GroundMesh(terrain, cliff);
        builder.FindBroken();
        for (var row = 0; row < builder.rows; row++)
        {
            for (var column = 0; column < builder.columns; column++)
                builder.AddSquare(column, row);
        }
        return builder.mesh;
    }

    /// <summary>The surface of all water; its glow is half the depth below.</summary>
    public static MeshBuilder? Water(Terrain terrain)
    {
        const int Wide = 2;
        var mesh = new MeshBuilder();
        var known = new Dictionary<(int, int), int>();
        for (var row = 0; row + Wide < terrain.Heights.Rows; row += Wide)
        {
            for (var column = 0; column + Wide < terrain.Heights.Columns; column += Wide)
            {
                if (!IsWet(column, row) && !IsWet(column + Wide, row) && !IsWet(column, row + Wide) && !IsWet(column + Wide, row + Wide))
                    continue;
                int a = Corner(column, row), b = Corner(column, row + Wide), c = Corner(column + Wide, row + Wide), d = Corner(column + Wide, row);
                mesh.Triangles.AddRange([a, b, c, a, c, d]);
            }
        }
        return mesh.Triangles.Count > 0 ? mesh : null;

        bool IsWet(int column, int row) => terrain.Heights[column, row] < Terrain.WaterLevel + 0.05f;

        int Corner(int column, int row)
        {
            if (known.TryGetValue((column, row), out var corner))
                return corner;
            var depth = Math.Clamp((Terrain.WaterLevel - terrain.Heights[column, row]) / 2, 0, 1);
            mesh.Corners.Add(new Corner
            {
                Position = new Vector3(terrain.Corner.X + column * Field.Cell, Terrain.WaterLevel, terrain.Corner.Y + row * Field.Cell),
                Normal = Vector3.UnitY,
                Paint = new Paint(Vector3.One, 0.5f, depth),
                Light = 1,
            });
            return known[(column, row)] = mesh.Corners.Count - 1;
        }
    }

    /// <summary>Where the true heights leave the plane of a square's four corners.</summary>
    private void FindBroken()
    {
        for (var square = 0; square < isBroken.Length; square++)
        {
            var left = square % columns * Fine;
            var low = square / columns * Fine;
            for (var step = 0; step < (Fine + 1) * (Fine + 1); step++)
            {
                var (across, up) = (step % (Fine + 1), step / (Fine + 1));
                var plane = float.Lerp(
                    float.Lerp(heights[left, low], heights[left + Fine, low], across / (float)Fine),
                    float.Lerp(heights[left, low + Fine], heights[left + Fine, low + Fine], across / (float)Fine), up / (float)Fine);
                isBroken[square] |= MathF.Abs(heights[left + across, low + up] - plane) > 0.03f;
            }
        }
    }

    private void AddSquare(int column, int row)
    {
        var (left, low) = (column * Fine, row * Fine);
        if (IsBroken(column, row))
        {
            for (var up = 0; up < Fine; up++)
            {
                for (var across = 0; across < Fine; across++)
                    AddTriangles(left + across, low + up);
            }
            return;
        }
        var rim = new List<int>();
        AddSide(rim, left, low, 0, 1, IsBroken(column - 1, row));
        AddSide(rim, left, low + Fine, 1, 0, IsBroken(column, row + 1));
        AddSide(rim, left + Fine, low + Fine, 0, -1, IsBroken(column + 1, row));
        AddSide(rim, left + Fine, low, -1, 0, IsBroken(column, row - 1));
        if (rim.Count == 4)
        {
            mesh.Triangles.AddRange([rim[0], rim[1], rim[2], rim[0], rim[2], rim[3]]);
            return;
        }
        var middle = Corner(left + Fine / 2, low + Fine / 2);
        for (var i = 0; i < rim.Count; i++)
            mesh.Triangles.AddRange([middle, rim[i], rim[(i + 1) % rim.Count]]);
    }

    private void AddSide(List<int> rim, int column, int row, int across, int up, bool isFine)
    {
        for (var step = 0; step < (isFine ? Fine : 1); step++)
            rim.Add(Corner(column + across * step, row + up * step));
    }

    /// <summary>Cut along the flatter of its two diagonals, so that ridges run smoothly.</summary>
    private void AddTriangles(int column, int row)
    {
        int a = Corner(column, row), b = Corner(column, row + 1), c = Corner(column + 1, row + 1), d = Corner(column + 1, row);
        var isRising = MathF.Abs(heights[column, row] - heights[column + 1, row + 1]) < MathF.Abs(heights[column, row + 1] - heights[column + 1, row]);
        mesh.Triangles.AddRange(isRising ? [a, b, c, a, c, d] : [a, b, d, b, c, d]);
    }

    /// <summary>Beyond the edge lies another piece of the land, which may be.</summary>
    private bool IsBroken(int column, int row) => column < 0 || row < 0 || column >= columns || row >= rows || isBroken[row * columns + column];

    private int Corner(int column, int row)
    {
        ref var known = ref corners[row * heights.Columns + column];
        if (known > 0)
            return known - 1;
        var (x, z) = (terrain.Corner.X + column * Field.Cell, terrain.Corner.Y + row * Field.Cell);
        var height = heights[column, row];
        var normal = new Vector3(heights[column - 1, row] - heights[column + 1, row], 2 * Field.Cell, heights[column, row - 1] - heights[column, row + 1]);
        mesh.Corners.Add(new Corner
        {
            Position = new Vector3(x, height, z),
            Normal = Vector3.Normalize(normal),
            Paint = new Paint(cliff.Rgb * (0.82f + 0.30f * Noise.At(height * 9, x * 0.4f + z * 0.4f)), Ground.Beyond(terrain.Beyond(x, z))),
            Light = 1,
        });
        known = mesh.Corners.Count;
        return known - 1;
    }
}
