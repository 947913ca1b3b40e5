namespace Engine;

/// <summary>How two values of a kind are mixed. Shares beyond 0 and 1 go on beyond the ends. Another kind needs only its own <see cref="Way"/>.</summary>
public static class Mix<T> where T : struct
{
    public static Func<T, T, float, T> Way { get; set; } = (Func<T, T, float, T>)(Mixing.For(typeof(T))
        ?? throw new InvalidOperationException($"Nobody has said how to mix two values of the kind {typeof(T).Name}: set Mix<{typeof(T).Name}>.Way."));
}

internal static class Mixing
{
    public static Delegate? For(Type kind)
    {
        if (kind == typeof(float))
            return static (float from, float to, float share) => from + (to - from) * share;
        if (kind == typeof(Vector2))
            return static (Vector2 from, Vector2 to, float share) => from + (to - from) * share;
        if (kind == typeof(Vector3))
            return static (Vector3 from, Vector3 to, float share) => from + (to - from) * share;
        if (kind == typeof(Vector4))
            return static (Vector4 from, Vector4 to, float share) => from + (to - from) * share;
        if (kind == typeof(Quaternion))
            return Quaternion.Slerp;
        return kind == typeof(Colour) ? Colour.Lerp : null;
    }
}
