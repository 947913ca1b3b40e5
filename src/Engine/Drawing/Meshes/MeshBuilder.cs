namespace Engine;

/// <summary>
/// Collects rounded shapes into one mesh. Each shape takes the current paint, bone and placement, so that a whole figure or vehicle
/// is one mesh and one draw. All turns are (pitch, yaw, roll) in degrees. Builders share nothing: make several at once on several threads.
/// </summary>
public sealed partial class MeshBuilder
{
    private readonly Stack<Matrix4x4> placements = new();
    private Matrix4x4 placement = Matrix4x4.Identity;
    private Paint paint = 0xffffff;
    private byte bone, part;
    private int firstCorner, firstIndex; // where the shape in the making begins

    public List<Corner> Corners { get; } = [];

    /// <summary>Three corners each; the cross product of its sides, (b − a) × (c − a), points out of the surface.</summary>
    public List<int> Triangles { get; } = [];

    /// <summary>Brightness of every shape at its foot and at its top: a cheap painted gradient.</summary>
    public (float Low, float High) Gradient { get; set; } = (0.86f, 1.06f);

    public MeshBuilder Use(Paint next)
    {
        paint = next;
        return this;
    }

    public MeshBuilder On(int nextBone)
    {
        bone = (byte)nextBone;
        return this;
    }

    /// <summary>The shapes that follow share a paint which views can exchange together.</summary>
    public MeshBuilder Part(int nextPart)
    {
        part = (byte)nextPart;
        return this;
    }

    /// <summary>Lays dark bands over the last shape, which <see cref="Look.Shift"/> moves. Says how many bands lie before a point.</summary>
    public MeshBuilder Banded(Func<Vector3, float> before)
    {
        for (var i = firstCorner; i < Corners.Count; i++)
            Corners[i] = Corners[i] with { Band = before(Corners[i].Position) };
        return this;
    }

    /// <summary>Moves, turns and scales all shapes until the answer is disposed.</summary>
    public Placed Place(Vector3 at, float yaw = 0, float pitch = 0, float roll = 0, float scale = 1) =>
        Place(Matrix4x4.CreateScale(scale) * Turn(new Vector3(pitch, yaw, roll)) * Matrix4x4.CreateTranslation(at));

    /// <summary>Swaps left and right.</summary>
    public Placed Mirrored() => Place(Matrix4x4.CreateScale(-1, 1, 1));

    public Placed Place(Matrix4x4 local)
    {
        placements.Push(placement);
        placement = local * placement;
        return new Placed(this);
    }

    public readonly struct Placed(MeshBuilder owner) : IDisposable
    {
        public void Dispose() => owner.placement = owner.placements.Pop();
    }

    /// <summary>Takes over a part that was built and shaded by itself.</summary>
    public MeshBuilder Append(MeshBuilder part, int? onBone = null, int firstPart = 0)
    {
        var first = Corners.Count;
        var normals = NormalsOf(placement);
        foreach (var corner in part.Corners)
        {
            Corners.Add(corner with
            {
                Position = Vector3.Transform(corner.Position, placement),
                Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, normals)),
                Bone = (byte)(onBone ?? corner.Bone),
                Part = (byte)(firstPart + corner.Part),
            });
        }
        var isMirrored = placement.GetDeterminant() < 0;
        for (var i = 0; i < part.Triangles.Count; i += 3)
        {
            var a = first + part.Triangles[i];
            var b = first + part.Triangles[i + 1];
            var c = first + part.Triangles[i + 2];
            AddTriangle(a, isMirrored ? c : b, isMirrored ? b : c);
        }
        return this;
    }

    private void Begin() => (firstCorner, firstIndex) = (Corners.Count, Triangles.Count);

    /// <summary>A corner of the shape in the making, in the shape's own space.</summary>
    private void Point(Vector3 at, Vector3 normal) => Corners.Add(new Corner { Position = at, Normal = normal });

    /// <summary>Corners count from the shape's first one. Their order does not matter: <see cref="End"/> turns the front outwards.</summary>
    private void Face(int a, int b, int c) => AddTriangle(firstCorner + a, firstCorner + b, firstCorner + c);

    private void Quad(int a, int b, int c, int d)
    {
        Face(a, b, c);
        Face(a, c, d);
    }

    /// <summary>Faces between neighbouring corners that were given row by row.</summary>
    private void Grid(int first, int rows, int columns)
    {
        for (var row = 0; row + 1 < rows; row++)
        {
            for (var column = 0; column + 1 < columns; column++)
            {
                var corner = first + row * columns + column;
                Quad(corner, corner + columns, corner + columns + 1, corner + 1);
            }
        }
    }

    /// <summary>Gives the shape its place, paint and bone.</summary>
    private MeshBuilder End(Vector3 at = default, Vector3 turn = default)
    {
        var local = turn == default ? Matrix4x4.CreateTranslation(at) : Turn(turn) * Matrix4x4.CreateTranslation(at);
        Finish(local * placement);
        FaceOutwards();
        return this;
    }

    private void Finish(Matrix4x4 place)
    {
        var (low, high) = (float.MaxValue, float.MinValue);
        for (var i = firstCorner; i < Corners.Count; i++)
        {
            low = MathF.Min(low, Corners[i].Position.Y);
            high = MathF.Max(high, Corners[i].Position.Y);
        }
        var normals = NormalsOf(place);
        var start = Vector3.Transform(Corners[firstCorner].Position, place);
        var reach = 0f;
        for (var i = firstCorner; i < Corners.Count; i++)
        {
            var (position, normal) = (Corners[i].Position, Corners[i].Normal);
            var height = high - low < 1e-4f ? 1 : (position.Y - low) / (high - low);
            var tinted = Vector3.Clamp(paint.Rgb * float.Lerp(Gradient.Low, Gradient.High, height), Vector3.Zero, Vector3.One);
            position = Vector3.Transform(position, place);
            reach = MathF.Max(reach, Vector3.DistanceSquared(position, start));
            Corners[i] = new Corner
            {
                Position = position,
                Normal = Vector3.Normalize(Vector3.TransformNormal(normal, normals)),
                Paint = paint with { Rgb = tinted },
                Bone = bone,
                Part = part,
                Light = 1,
            };
        }
        if (reach >= 0.35f * 0.35f)
            return;
        for (var i = firstCorner; i < Corners.Count; i++)
            Corners[i] = Corners[i] with { IsTrifle = true };
    }

    /// <summary>Drops slivers and turns each front to the side that its normals look to.</summary>
    private void FaceOutwards()
    {
        var end = firstIndex;
        for (var i = firstIndex; i < Triangles.Count; i += 3)
        {
            var a = Triangles[i];
            var b = Triangles[i + 1];
            var c = Triangles[i + 2];
            var across = Vector3.Cross(Corners[b].Position - Corners[a].Position, Corners[c].Position - Corners[a].Position);
            if (across.LengthSquared() < 1e-14f)
                continue;
            var isFront = Vector3.Dot(across, Corners[a].Normal + Corners[b].Normal + Corners[c].Normal) >= 0;
            (Triangles[end], Triangles[end + 1], Triangles[end + 2]) = isFront ? (a, b, c) : (a, c, b);
            end += 3;
        }
        Triangles.RemoveRange(end, Triangles.Count - end);
    }

    private void AddTriangle(int a, int b, int c)
    {
        Triangles.Add(a);
        Triangles.Add(b);
        Triangles.Add(c);
    }

    private static Matrix4x4 Turn(Vector3 degrees) => Matrix4x4.CreateFromQuaternion(Turning.FromAngles(degrees));

    private static Matrix4x4 NormalsOf(Matrix4x4 place)
    {
        Matrix4x4.Invert(place, out var inverse);
        return Matrix4x4.Transpose(inverse);
    }
}
