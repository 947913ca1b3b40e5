/*
 * Builds boxes and balls from corners with chosen normals, laid out round the shape's own middle.
 * Box picks one of three ways by size and rounding; Ball takes Rounded, with a rounding as large
 * as the whole block. Each way calls Begin, adds its points through Tapered, joins them by numbers
 * counted from the shape's first corner, and leaves place and turn to End.
 */
namespace Engine;

/// <summary>Boxes and balls. All edges are rounded or cut, so that they catch light.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>A box with rounded edges; taper scales its top, smooth is the number of steps in each rounding.</summary>
    public MeshBuilder Box(Vector3 at, Vector3 size, float round = 0.05f, float taper = 1, int smooth = 1, Vector3 turn = default)
    {
        var half = size / 2;
        var thinnest = MathF.Min(half.X, MathF.Min(half.Y, half.Z));
        // Rounding stops at half the thinnest side, or inner would turn negative. A plate 0.04
        // thick with round 0.05 gets radius 0.02 and counts as a ball.
        var radius = MathF.Min(round, thinnest);
        var isBall = radius >= 0.95f * thinnest;
        // Tiny boxes ignore round and smooth, but a tapered one takes the longer ways below.
        if (taper == 1 && MathF.Max(size.X, MathF.Max(size.Y, size.Z)) < 0.17f)
            return Pebble(at, half, taper, turn);
        // With a rounding near half the thickness, a single cut would leave hardly any flat side,
        // so such boxes go to Rounded even at smooth 1.
        if (smooth == 1 && !isBall)
            return Chamfered(at, half, half - new Vector3(radius), taper, turn);
        return Rounded(at, half, radius, taper, smooth, turn);
    }

    /// <summary>A ball or an egg.</summary>
    public MeshBuilder Ball(Vector3 at, Vector3 radii, int smooth = 2, Vector3 turn = default)
    {
        // The matrices apply from left to right: stretching comes before turning, so the radii
        // belong to the egg's own axes.
        using (Place(Matrix4x4.CreateScale(radii) * Turn(turn) * Matrix4x4.CreateTranslation(at)))
            return Rounded(Vector3.Zero, Vector3.One, 1, 1, smooth, default);
    }

    public MeshBuilder Ball(Vector3 at, float radius, int smooth = 2) => Ball(at, new Vector3(radius), smooth);

    /// <summary>
    /// Each of six sides is a grid of points whose normals fan out from the middle; a point is its
    /// normal times the radius, set out from a corner of the inner box. Smooth must be at least 1,
    /// since Step divides by it.
    /// </summary>
    private MeshBuilder Rounded(Vector3 at, Vector3 half, float radius, float taper, int smooth, Vector3 turn)
    {
        Begin();
        var inner = half - new Vector3(radius);
        var steps = 2 * (smooth + 1);
        for (var axis = 0; axis < 3; axis++)
        {
            for (var side = -1; side <= 1; side += 2)
            {
                var first = Corners.Count - firstCorner;
                for (var i = 0; i < steps; i++)
                {
                    for (var j = 0; j < steps; j++)
                    {
                        // The tangent spaces the normals at even angles. Slope 0 comes twice, once
                        // for each side of the inner box, and the flat strip lies between: smooth
                        // 2 gives -1, -0.41, 0, 0, 0.41, 1. In a ball inner is zero, so the two
                        // middle points coincide.
                        var (u, uSide) = Step(i);
                        var (v, vSide) = Step(j);
                        var normal = Vector3.Normalize(Axes(axis, side, u, v));
                        Tapered(normal * radius + Axes(axis, side, uSide, vSide) * inner, normal, taper, half.Y);
                    }
                }
                Grid(first, steps, steps);
            }
        }
        return End(at, turn);

        (float Slope, float Side) Step(int step) => step <= smooth
            ? (MathF.Tan((step - smooth) / (float)smooth * MathF.PI / 4), -1)
            : (MathF.Tan((step - smooth - 1) / (float)smooth * MathF.PI / 4), 1);
    }

    /// <summary>
    /// A box with every edge cut once. Corners keep the normals of their flat side, so light rolls smoothly over the cut:
    /// 24 corners and 44 triangles that look like a rounded block.
    /// </summary>
    private MeshBuilder Chamfered(Vector3 at, Vector3 half, Vector3 inner, float taper, Vector3 turn)
    {
        Begin();
        for (var axis = 0; axis < 3; axis++)
        {
            for (var corner = 0; corner < 8; corner++)
            {
                // Bits 0, 1 and 2 of the number choose the side on x, y and z: corner 5 is (1, -1,
                // 1). At relies on this order, eight corners for each axis.
                var sign = new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
                var position = sign * inner;
                var normal = Vector3.Zero;
                // Only the corner's own axis reaches the full half size; the gap to the other two
                // axes' copies is the cut.
                position[axis] = sign[axis] * half[axis];
                normal[axis] = sign[axis];
                Tapered(position, normal, taper, half.Y);
            }
        }
        for (var axis = 0; axis < 3; axis++)
        {
            var next = (axis + 1) % 3;
            // One bit for each axis: a and b choose a side or an edge, and c runs along it. For
            // axis 1 they are 2, 4 and 1.
            int a = 1 << axis, b = 1 << next, c = 1 << (axis + 2) % 3;
            foreach (var side in (ReadOnlySpan<int>)[0, a])
                Quad(At(axis, side), At(axis, side | b), At(axis, side | b | c), At(axis, side | c));
            foreach (var edge in (ReadOnlySpan<int>)[0, a, b, a | b])
                Quad(At(axis, edge), At(next, edge), At(next, edge | c), At(axis, edge | c));
        }
        // The three copies of each box corner leave a small triangle open, which this closes.
        for (var corner = 0; corner < 8; corner++)
            Face(At(0, corner), At(1, corner), At(2, corner));
        return End(at, turn);

        static int At(int axis, int corner) => axis * 8 + corner;
    }

    /// <summary>Corners whose normals lean outwards shade as if the box were rounded, for 12 triangles.</summary>
    private MeshBuilder Pebble(Vector3 at, Vector3 half, float taper, Vector3 turn)
    {
        Begin();
        for (var axis = 0; axis < 3; axis++)
        {
            for (var side = -1; side <= 1; side += 2)
            {
                var first = Corners.Count - firstCorner;
                for (var i = 0; i < 4; i++)
                {
                    var corner = Axes(axis, side, i % 2 * 2 - 1, i / 2 * 2 - 1);
                    Tapered(corner * half, Vector3.Normalize(Axes(axis, side, 0, 0) + corner * 0.35f), taper, half.Y);
                }
                // Points come row by row, so the last two swap places to go round the square
                // instead of across it.
                Quad(first, first + 1, first + 3, first + 2);
            }
        }
        return End(at, turn);
    }

    private void Tapered(Vector3 at, Vector3 normal, float taper, float halfHeight)
    {
        if (taper == 1)
        {
            Point(at, normal);
            return;
        }
        // Width goes from 1 at the bottom to taper at the top: with half height 1 and taper 0.5,
        // slope is -0.25 and the middle is 0.75 wide.
        var slope = (taper - 1) / (2 * halfHeight);
        var scale = 1 + slope * (at.Y + halfHeight);
        // Leaning sides need tilted normals: in that example (1, 0, 0) at x = 1, y = 0 turns
        // slightly upwards, to 1.33 and 0.33 before normalizing. Scale is a divisor, so taper must
        // stay above 0.
        var leaning = new Vector3(normal.X / scale, normal.Y - slope * (at.X * normal.X + at.Z * normal.Z) / scale, normal.Z / scale);
        Point(new Vector3(at.X * scale, at.Y, at.Z * scale), Vector3.Normalize(leaning));
    }

    /// <summary>
    /// Turns the axes in a circle, so one loop serves all three: for axis 1, along is y, next is z
    /// and last is x.
    /// </summary>
    private static Vector3 Axes(int axis, float along, float next, float last) => axis switch
    {
        0 => new Vector3(along, next, last),
        1 => new Vector3(last, along, next),
        _ => new Vector3(next, last, along),
    };
}
