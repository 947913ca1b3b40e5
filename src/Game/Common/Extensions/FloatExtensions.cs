namespace Game;

public static class FloatExtensions
{
    /// <summary>Eight times this is the smallest difference that any two numbers may have.</summary>
    internal const float Epsilon = float.Epsilon;

    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), Epsilon * 8);

    /// <summary>To the nearest whole number, halves to the even one. A cast cuts off instead.</summary>
    public static int ToInt(this float number) => (int)MathF.Round(number, MidpointRounding.ToEven);
}
