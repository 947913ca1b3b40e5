namespace Content;

/// <summary>How soldiers are put in order wherever their cards are shown.</summary>
internal static class CardOrder
{
    /// <summary>The rarest first, then the most important kinds, then the highest levels.</summary>
    public static IEnumerable<T> BestFirst<T>(this IEnumerable<T> cards) where T : ISprayable => cards.OrderByDescending(static card => card.Rarity)
        .ThenByDescending(static card => card.CommonUnitCardData?.Priority).ThenByDescending(static card => card.CardLevel);
}
