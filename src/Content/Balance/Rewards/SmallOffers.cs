namespace Content;

/// <summary>What a field report adds in the squad and to a package. It grows as the earnings do, or nobody would want it later on.</summary>
internal static class SmallOffers
{
    /// <summary>Money an hour up to which they bring what the balance says.</summary>
    private const float FirstEarnings = 50;

    public static int Grown(int amount) => (int)MathF.Round(amount * MathF.Max(1, IdleRewardGenerator.MoneyInHour / FirstEarnings));
}
