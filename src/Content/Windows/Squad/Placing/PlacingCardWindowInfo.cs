namespace Content;

public sealed class PlacingCardWindowInfo(CardSavedInfo cardSavedInfo) : BaseWindowInfo
{
    public readonly CardSavedInfo cardSavedInfo = cardSavedInfo;
}
