namespace Engine;

internal enum Form : byte { Round, Box, Land }

/// <summary>What a collider looks like around its own middle, in metres of the world.</summary>
/// <param name="Half">Half a box's sides, or half the line inside a capsule.</param>
internal readonly record struct Shape(Form Form, float Radius, Vector3 Half, HeightField? Land = null)
{
    public static Shape Ball(float radius) => new(Form.Round, radius, Vector3.Zero);

    public static Shape Capsule(float radius, float height) => new(Form.Round, radius, new Vector3(0, float.MaxNative(0, height / 2 - radius), 0));

    public static Shape Box(Vector3 size) => new(Form.Box, 0, size / 2);

    public static Shape Ground(HeightField land) => new(Form.Land, 0, Vector3.Zero, land);
}
