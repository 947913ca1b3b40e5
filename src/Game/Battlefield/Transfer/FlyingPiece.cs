namespace Game;

/// <summary>A piece of currency on its way from a soldier to what he pays for.</summary>
public sealed class FlyingPiece : Component
{
    private readonly Path path = new();

    /// <summary>Shrinks on its way, and is put away when it has landed.</summary>
    /// <param name="lean">degrees by which the bow is tilted</param>
    public Sequence Fly(Vector3 from, Vector3 to, float height, float lean, float seconds, Curve flight, Curve shrinking)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(lean));
        path.Smooth(from, (from + to) / 2 + new Vector3(sine, cosine, 0) * height, to);
        return Tweens.Sequence()
            .Append(Node.Follow(path, seconds))
            .Join(Node.ScaleTo(0, seconds).SetEase(shrinking))
            .SetEase(flight);
    }
}
