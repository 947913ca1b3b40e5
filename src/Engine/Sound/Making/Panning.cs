namespace Engine;

/// <summary>How much of a sound each side gets, so that it stays as loud wherever it goes. In the middle both get all of it.</summary>
internal static class Panning
{
    public static (float Left, float Right) Shares(double pan)
    {
        var (right, left) = Math.SinCos((Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4);
        return ((float)(left * Math.Sqrt(2)), (float)(right * Math.Sqrt(2)));
    }
}
