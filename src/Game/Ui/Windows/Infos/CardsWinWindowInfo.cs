namespace Game;

public sealed class CardsWinWindowInfo : CardsEndLevelWindowInfo
{
    /// <summary>Towers that are praised.</summary>
    public const int MostTowers = 5;

    /// <summary>This was its last level.</summary>
    public bool isCampaignWon;

    /// <summary>One for each kind of tower that did damage.</summary>
    public List<DefendUnitUiInfo> defendUnitInfos = [];
}
