namespace Content;

/// <summary>Money and cards for a field report in the squad. They grow as the earnings do, or nobody would want them later on.</summary>
internal static class SmallOffers
{
    /// <summary>Money an hour up to which they bring what the balance says.</summary>
    private const float FirstEarnings = 50;

    public static int Grown(int amount) => (int)MathF.Round(amount * MathF.Max(1, IdleRewardGenerator.MoneyInHour / FirstEarnings));
}
