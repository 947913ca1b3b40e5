namespace Game;

public sealed class RankInfo
{
    /// <summary>0 for a rank that nothing follows.</summary>
    public int pointsNeededForNextRank;
    public string? rankKey;

    public string RankName => rankKey.IsNullOrEmpty() ? "" : PlexaController.GetLocalizedString(rankKey);
}
