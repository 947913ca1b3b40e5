namespace Game;

/// <summary>Shows what is left, first in one colour and then in others.</summary>
public sealed class FuelView : BaseProgressBar
{
    public required Image foreground;
    public Colour fullFuelLevelColor = Colour.White, middleFuelLevelColor = Colour.White, lowFuelLevelColor = Colour.White;

    /// <summary>Shares of a full tank at which it has the middle and the low colour.</summary>
    public float factorToChangeTargetColor, factorToLowLevelColor;

    /// <summary>Smaller changes are not worth painting it anew.</summary>
    private const float LeastChange = 0.01f;

    public void UpdateView(float fuelFactor)
    {
        if (MathF.Abs(foreground.Fill - fuelFactor) < LeastChange && fuelFactor is > 0 and < 1)
            return;
        foreground.Fill = MathF.Max(fuelFactor, 0);
        foreground.Colour = fuelFactor < factorToChangeTargetColor
            ? Blend(lowFuelLevelColor, middleFuelLevelColor, factorToLowLevelColor, factorToChangeTargetColor, fuelFactor)
            : Blend(middleFuelLevelColor, fullFuelLevelColor, factorToChangeTargetColor, 1, fuelFactor);
    }

    public override void Show()
    {
        UpdateView(1);
        base.Show();
    }

    private static Colour Blend(Colour low, Colour high, float from, float to, float factor) =>
        Colour.Lerp(low, high, from == to ? 0 : Math.Clamp((factor - from) / (to - from), 0, 1));
}
