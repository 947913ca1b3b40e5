namespace Game;

public sealed class CardsWinWindowInfo : CardsEndLevelWindowInfo
{
    /// <summary>One for each kind of tower that did damage.</summary>
    public List<DefendUnitUiInfo> defendUnitInfos = [];
}
