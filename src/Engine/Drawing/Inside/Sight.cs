namespace Engine;

/// <summary>A camera as sums need it: where it stands, and what it sees.</summary>
internal readonly struct Sight
{
    private readonly Vector4 left, right, bottom, top;

    public Sight(Matrix4x4 view, Matrix4x4 projection)
    {
        View = view;
        Projection = projection;
        ToPicture = view * projection;
        Matrix4x4.Invert(view, out var place);
        Eye = place.Translation;
        Right = new Vector3(place.M11, place.M12, place.M13);
        Up = new Vector3(place.M21, place.M22, place.M23);
        Forward = new Vector3(place.M31, place.M32, place.M33) * MathF.Sign(projection.M33);
        var x = Column(ToPicture, 0);
        var y = Column(ToPicture, 1);
        var w = Column(ToPicture, 3);
        left = Plane(w + x);
        right = Plane(w - x);
        bottom = Plane(w + y);
        top = Plane(w - y);
    }

    public Matrix4x4 View { get; }
    public Matrix4x4 Projection { get; }
    public Matrix4x4 ToPicture { get; }
    public Vector3 Eye { get; }
    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Forward { get; }

    /// <summary>Metres to the nearest and the farthest thing drawn.</summary>
    public float Near => Vector3.Dot(Through(0, 0).Near - Eye, Forward);
    public float Far => Vector3.Dot(Through(0, 0).Far - Eye, Forward);

    /// <summary>The point of the ground in the middle of the picture, or one well ahead if it looks above the horizon.</summary>
    public Vector3 OnGround => Forward.Y < -0.1f ? Eye - Forward * (Eye.Y / Forward.Y) : Eye + Forward * 30;

    /// <summary>The nearest and the farthest point that are seen at a place of the picture, each from −1 to 1.</summary>
    public (Vector3 Near, Vector3 Far) Through(float x, float y)
    {
        Matrix4x4.Invert(ToPicture, out var back);
        return (At(-1), At(1));

        Vector3 At(float depth)
        {
            var point = Vector4.Transform(new Vector4(x, y, depth, 1), back);
            return new Vector3(point.X, point.Y, point.Z) / point.W;
        }
    }

    /// <summary>Whether a part of the ball lies between the picture's four edges.</summary>
    public bool Sees(Vector3 middle, float radius) => Sees(middle, middle, radius);

    /// <summary>The same for a ball on its way from one point to another.</summary>
    public bool Sees(Vector3 from, Vector3 to, float radius)
    {
        var (first, last) = (new Vector4(from, 1), new Vector4(to, 1));
        return IsBefore(left) && IsBefore(right) && IsBefore(bottom) && IsBefore(top);

        bool IsBefore(in Vector4 edge) => MathF.Max(Vector4.Dot(edge, first), Vector4.Dot(edge, last)) > -radius;
    }

    /// <summary>How large a metre is seen at a point, in halves of the picture's height.</summary>
    public float Magnify(Vector3 point) => Projection.M22 / MathF.Max(Vector4.Dot(Column(ToPicture, 3), new Vector4(point, 1)), 0.1f);

    private static Vector4 Column(in Matrix4x4 of, int column) => new(of[0, column], of[1, column], of[2, column], of[3, column]);

    private static Vector4 Plane(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
}
