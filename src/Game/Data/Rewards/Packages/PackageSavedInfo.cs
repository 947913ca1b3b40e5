namespace Game;

/// <summary>How often a package was opened, and what that means for its next openings.</summary>
public sealed class PackageSavedInfo
{
    public int openingsCount;

    /// <summary>The opening that gives the promised rewards; -1 for a package without any.</summary>
    public int openingsCountForGuaranteedReward;

    /// <summary>The opening at which each hidden reward comes.</summary>
    public int[]? openingsCountForHiddenReward;

    /// <summary>The opening at which each limit starts anew.</summary>
    public int[]? openingsToResetRewardLimit;

    /// <summary>Rewards that count towards each limit.</summary>
    public int[]? limitedOpenings;
}
