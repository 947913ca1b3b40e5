namespace Game;

public static class Vector2Extensions
{
    public static bool Approximately(this Vector2 a, Vector2 b) =>
        FloatExtensions.Approximately(a.X, b.X) && FloatExtensions.Approximately(a.Y, b.Y);
}
