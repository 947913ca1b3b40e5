namespace Game;

public sealed class RanksDataList
{
    /// <summary>The last entry also serves all higher ranks.</summary>
    public List<RankData> ranksData = [];
}
