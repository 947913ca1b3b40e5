namespace Engine;

/// <summary>A regular wavering: so many times a second, so deep, setting in after a while.</summary>
public readonly record struct Wobble(double Rate, double Depth, double Delay = 0)
{
    private const double SetsInWithin = 0.25;

    internal double At(double seconds)
    {
        var strength = Delay > 0 ? Math.Clamp((seconds - Delay) / SetsInWithin, 0, 1) : 1;
        return Depth * strength * Math.Sin(Math.Tau * Rate * seconds);
    }
}
