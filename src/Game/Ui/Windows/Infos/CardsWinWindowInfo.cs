namespace Game;

public sealed class CardsWinWindowInfo : CardsEndLevelWindowInfo
{
    /// <summary>Towers that are praised.</summary>
    public const int MostTowers = 5;

    /// <summary>One for each kind of tower that did damage.</summary>
    public List<DefendUnitUiInfo> defendUnitInfos = [];
}
