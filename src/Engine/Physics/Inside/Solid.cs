namespace Engine;

/// <summary>A shape at its place in the world.</summary>
internal struct Solid
{
    public Vector3 Centre;
    public float Radius;
    /// <summary>From the middle of a capsule to the middle of its upper cap; zero for a ball.</summary>
    public Vector3 Line;
    public Form Form;
    /// <summary>Not turned at all, as most boxes.</summary>
    public bool IsAligned;
    /// <summary>Half a box's sides, along its own axes.</summary>
    public Vector3 Half;
    public Vector3 X, Y, Z;
    public HeightField? Land;

    public static Solid Of(in Shape shape, Vector3 centre, Quaternion rotation)
    {
        var solid = new Solid { Form = shape.Form, Radius = shape.Radius, Land = shape.Land, Half = shape.Half, Centre = centre };
        solid.Turn(rotation);
        return solid;
    }

    public void Turn(Quaternion rotation)
    {
        Y = Vector3.Transform(Vector3.UnitY, rotation);
        if (MathF.Abs(Y.X) + MathF.Abs(Y.Z) < 1e-6f)
            Y = new Vector3(0, MathF.Sign(Y.Y), 0); // what stands upright stays exactly so, and is cheap to compare
        if (Form == Form.Round)
        {
            Line = Y * Half.Y;
            return;
        }
        IsAligned = rotation.IsIdentity;
        X = Vector3.Transform(Vector3.UnitX, rotation);
        Z = Vector3.Transform(Vector3.UnitZ, rotation);
    }

    /// <summary>From the middle to the upper end of a capsule's line, or to a corner of a box.</summary>
    public readonly Vector3 Tip => Form == Form.Round ? Line : X * Half.X + Y * Half.Y + Z * Half.Z;

    /// <summary>A ball or a standing capsule.</summary>
    public readonly bool IsUprightRound => Form == Form.Round && Line.X == 0 && Line.Z == 0;

    public readonly bool IsUprightBox => Form == Form.Box && Y.X == 0 && Y.Z == 0;

    public readonly Vector3 ToOwn(Vector3 direction) =>
        IsAligned ? direction : new Vector3(Vector3.Dot(direction, X), Vector3.Dot(direction, Y), Vector3.Dot(direction, Z));

    public readonly Vector3 ToWorld(Vector3 own) => IsAligned ? own : X * own.X + Y * own.Y + Z * own.Z;

    public readonly Extent Extent => Form switch
    {
        Form.Round => Extent.Around(Centre, Vector3.Abs(Line) + new Vector3(Radius)),
        Form.Box => Extent.Around(Centre, Vector3.Abs(X) * Half.X + Vector3.Abs(Y) * Half.Y + Vector3.Abs(Z) * Half.Z),
        _ => new Extent(Land!.Extent.Min + Centre, Land.Extent.Max + Centre),
    };
}
