namespace Content;

/// <summary>What is seen and heard when something is picked up. Coins that come one after the other ring ever higher.</summary>
internal static class PickupEffects
{
    private static readonly Streak coins = new(PickupSounds.Coin);

    public static readonly Template<EffectHandler>
        Steel = RewardEffects.Collected.With(PickupSounds.Steel, "Effects/CollectedSteel"),
        Money = RewardEffects.Collected.With(coins.Play, "Effects/CollectedMoney"),
        Gold = RewardEffects.Collected.With(PickupSounds.Gold, "Effects/CollectedGold");
}
