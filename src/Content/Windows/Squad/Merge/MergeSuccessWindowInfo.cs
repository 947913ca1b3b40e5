namespace Content;

public sealed class MergeSuccessWindowInfo : BaseWindowInfo
{
    /// <summary>The new soldier.</summary>
    public required CardSavedInfo card;

    /// <summary>Of the three that he was made of.</summary>
    public RarityType mergedRarity;

    /// <summary>What the other two gave back.</summary>
    public int spryingMoneyCount, spryingCardsCount;

    /// <summary>His new skill.</summary>
    public required BaseSkillSettings skillSettings;
}
