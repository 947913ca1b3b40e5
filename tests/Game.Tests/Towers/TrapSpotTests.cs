namespace Game.Tests;

public class TrapSpotTests : SiteTest
{
    private static readonly Template<BaseObstacle> fence = new("Tests/Fence", static () => new Node { Components = { new Fence() } });

    /// <summary>Prices 5 and 8: the last one stays. Whether the trap stands in the level or is made anew each time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATrapIsSoldAgainWhenItIsUsedUp(bool isMadeAnew)
    {
        var placed = isMadeAnew ? null : new Fence();
        var spot = new BaseObstacleDefenceUnit
        {
            obstacle = placed, obstacleTemplate = isMadeAnew ? fence : null, pricesInfo = [new(5, 5), new(8, 8)], isNeedUseShowZone = false, spawnDelay = 0.1f,
        };
        Sell(spot);
        if (placed is not null)
            spot.Node.Children.Add(new Node { Components = { placed } });
        Steel = 100;
        var left = new List<int>();
        for (var purchase = 0; purchase < 3; purchase++)
        {
            Pay();
            Pay(); // nothing is for sale while it works
            left.Add(Steel);
            var bought = spot.Node.GetBelow<Fence>()!;
            Assert.True(bought.Works);
            bought.WearOut();
        }
        Assert.Equal([95, 87, 79], left);
        Assert.Equal("trap; trap; trap", Reports("defence_obstacle_built"));
    }

    private sealed class Fence : BaseObstacle
    {
        public bool Works { get; private set; }

        public void WearOut() => Killed();

        public override void StartWork() => Works = Node.IsOn = true;

        public override void StopWork()
        {
            Works = false;
            Pool.Return(Node);
        }
    }
}
