namespace Engine;

/// <summary>Smooth chance over a plane, from 0 to 1: the same place always gives the same value.</summary>
public static class Noise
{
    public static float At(float x, float y) => At(x, y, int.MaxValue);

    /// <summary>Repeats after so many whole steps.</summary>
    public static float At(float x, float y, int period)
    {
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (across, up) = (Smooth(x - column), Smooth(y - row));
        var (nextColumn, nextRow) = (Wrap(column + 1, period), Wrap(row + 1, period));
        (column, row) = (Wrap(column, period), Wrap(row, period));
        return float.Lerp(
            float.Lerp(Hash(column, row), Hash(nextColumn, row), across),
            float.Lerp(Hash(column, nextRow), Hash(nextColumn, nextRow), across), up);
    }

    /// <summary>Three sizes on top of one another.</summary>
    public static float Layers(float x, float y) => (At(x, y) * 4 + At(x * 2.1f + 7, y * 2.1f) * 2 + At(x * 4.3f, y * 4.3f + 3)) / 7;

    /// <summary>One value for each pair of whole numbers.</summary>
    public static float Hash(int x, int y)
    {
        var hash = (uint)x * 374761393u + (uint)y * 668265263u;
        hash = (hash ^ (hash >> 13)) * 1274126177u;
        return ((hash ^ (hash >> 16)) & 0xFFFF) / 65535f;
    }

    /// <summary>A soft step from 0 at one value to 1 at the other, which may be the smaller one.</summary>
    public static float Step(float from, float to, float value) => Smooth(Math.Clamp((value - from) / (to - from), 0, 1));

    private static float Smooth(float share) => share * share * (3 - 2 * share);

    private static int Wrap(int value, int period) => period == int.MaxValue ? value : (value % period + period) % period;
}
