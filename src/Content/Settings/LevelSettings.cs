namespace Content;

/// <summary>What is the same in every level.</summary>
public static class LevelSettings
{
    public static readonly CommonLevelSettings Shared = new()
    {
        upgradedUnitShowInfo = new()
        {
            showAreaAnimationInfo = new(duration: 0.3f, delay: 0) { ease = Ease.OutCubic },
            bounceAnimationInfo = new(duration: 0.45f, delay: Payment.FlightSeconds)
            {
                curve = Curve.Through((0, 0), (0.25f, 1), (0.55f, -0.3f), (0.8f, 0.15f), (1, 0)),
            },
            bounceAdditionalScale = 0.12f,
        },
        saveChestsCurrencySettings = new() { saveCurrencyTypes = [CurrencyType.Gold] },
    };

    /// <summary>Pickups shrink in the last part of their flight.</summary>
    public static readonly ResourcesFlySettings Pickups = new()
    {
        scaleAnimationInfo = new(duration: 0.3f, delay: 0.4f) { ease = Ease.InQuad, isNeedIgnoreTimeScale = true },
    };
}
