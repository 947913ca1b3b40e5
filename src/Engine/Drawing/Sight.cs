namespace Engine;

/// <summary>A camera as sums need it: where it stands, and what it sees.</summary>
internal readonly struct Sight
{
    private readonly Vector4 left, right, bottom, top;

    public Sight(Matrix4x4 view, Matrix4x4 projection)
    {
        (View, Projection) = (view, projection);
        ToPicture = view * projection;
        Matrix4x4.Invert(view, out var place);
        Eye = place.Translation;
        Right = new Vector3(place.M11, place.M12, place.M13);
        Up = new Vector3(place.M21, place.M22, place.M23);
        Forward = new Vector3(place.M31, place.M32, place.M33) * MathF.Sign(projection.M33);
        var (x, y, w) = (Column(ToPicture, 0), Column(ToPicture, 1), Column(ToPicture, 3));
        (left, right, bottom, top) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y));
    }

    public Matrix4x4 View { get; }
    public Matrix4x4 Projection { get; }
    public Matrix4x4 ToPicture { get; }
    public Vector3 Eye { get; }
    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Forward { get; }

    /// <summary>Whether a part of the ball lies between the picture's four edges.</summary>
    public bool Sees(Vector3 middle, float radius)
    {
        var point = new Vector4(middle, 1);
        return Vector4.Dot(left, point) > -radius && Vector4.Dot(right, point) > -radius
            && Vector4.Dot(bottom, point) > -radius && Vector4.Dot(top, point) > -radius;
    }

    private static Vector4 Column(in Matrix4x4 of, int column) => new(of[0, column], of[1, column], of[2, column], of[3, column]);

    private static Vector4 Plane(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
}
