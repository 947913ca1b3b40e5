namespace Content;

/// <summary>A field: rows of crops side by side, turned by so many degrees. Soldiers walk through it; roads and build spots stay free.</summary>
public sealed record Plot(float X, float Z, float Width, float Depth, float Yaw, params Model[] Crops)
{
    /// <summary>Metres from one row to the next, and from plant to plant.</summary>
    public const float BetweenRows = 0.68f, Step = 0.92f;

    private const float Ragged = 0.5f;

    private readonly (float Sine, float Cosine) turn = MathF.SinCos(float.DegreesToRadians(Yaw));

    public Vector2 Middle => new(X, Z);

    /// <summary>Which row grows what.</summary>
    public Model CropOf(int row) => Crops[row % Crops.Length];

    public Vector2 ToWorld(float across, float along) =>
        new(X + across * turn.Cosine + along * turn.Sine, Z - across * turn.Sine + along * turn.Cosine);

    public bool Contains(float x, float z)
    {
        var (across, along) = ToField(x, z);
        return MathF.Abs(across) < Width / 2 && MathF.Abs(along) < Depth / 2 + (Noise.At(x, z) - 0.5f) * Ragged;
    }

    /// <summary>From 0 between two rows to 1 below the plants.</summary>
    public float Ridge(float x, float z) => 0.5f + 0.5f * MathF.Cos((ToField(x, z).Across + Width / 2) / BetweenRows * MathF.Tau);

    private (float Across, float Along) ToField(float x, float z)
    {
        var (right, up) = (x - X, z - Z);
        return (right * turn.Cosine - up * turn.Sine, right * turn.Sine + up * turn.Cosine);
    }
}
