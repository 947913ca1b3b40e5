namespace Game;

public static class Utils
{
    /// <summary>For values that are never meaningfully negative: those all count as zero.</summary>
    public static bool IsApproximatelyZero(float value) => value < MathF.Max(value * 0.000001f, FloatExtensions.Epsilon * 8);

    public static string GetAssetNameFromPath(string path) => System.IO.Path.GetFileNameWithoutExtension(path);
}
