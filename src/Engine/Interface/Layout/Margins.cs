namespace Engine;

/// <summary>Room kept free inside the edges. One number serves for all four.</summary>
public readonly record struct Margins(float Left, float Right, float Top, float Bottom)
{
    public static implicit operator Margins(float all) => new(all, all, all, all);

    internal Vector2 Corner => new(Left, Bottom);
    internal Vector2 Sum => new(Left + Right, Top + Bottom);
}
