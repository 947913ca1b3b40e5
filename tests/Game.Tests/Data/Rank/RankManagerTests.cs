namespace Game.Tests;

public class RankManagerTests : DataTest
{
    public RankManagerTests() => Config.ranks_data_list = QanJson.ToJson(new RanksDataList
    {
        ranksData = [Rank(1, 100), Rank(2, 200), Rank(3, 300)],
    });

    [Theory]
    [InlineData(1, 50, 400, 3, 150)]
    [InlineData(3, 250, 100, 4, 50)]
    [InlineData(7, 0, 299, 7, 299)] // the last threshold holds for all higher ranks
    [InlineData(2, 10, -30, 2, -20)]
    public void PointsLiftTheRank(int level, int points, int added, int newLevel, int newPoints)
    {
        SaveManager.RankLevel = level;
        SaveManager.RankPoints = points;
        var heard = new List<int>();
        RankManager.OnRankPointsChanged += heard.Add;
        RankManager.AddRankPoints(added);
        RankManager.OnRankPointsChanged -= heard.Add;
        Assert.Equal((newLevel, newPoints), (RankManager.RankLevel, RankManager.RankPoints));
        Assert.Equal([newPoints], heard);
    }

    [Fact]
    public void ATableWithoutThresholdsOnlyGathersPoints()
    {
        Config.ranks_data_list = "";
        RankManager.AddRankPoints(1000);
        Assert.Equal((1, 1000), (RankManager.RankLevel, RankManager.RankPoints));
    }

    [Theory]
    [InlineData(150, 150, 0, 3)]
    [InlineData(100, 150, 150, 2)]
    [InlineData(50, 320, 30, 1)] // two ranks at once
    [InlineData(50, 400, 0, 1)] // more than there ever were: not below 0
    public void TheRankBeforeTheLastPointsIsKnown(int points, int subtracted, int left, int level)
    {
        SaveManager.RankLevel = 3;
        SaveManager.RankPoints = points;
        RankManager.GetRankInfoByPointsSubtracting(subtracted, out var pointsLeft, out var rankLevel);
        Assert.Equal((left, level), (pointsLeft, rankLevel));
    }

    private static RankData Rank(int level, int points) => new() { level = level, rankInfo = new() { pointsNeededForNextRank = points } };
}
