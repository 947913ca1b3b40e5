/*
 * Feeds FpsDropCounter with runs of slow and smooth frames and reads the count from SaveManager.
 */
namespace Game.Tests;

public class FpsDropCounterTests : DataTest
{
    [Fact]
    public void EachDipCountsOnce()
    {
        var counter = new FpsDropCounter();
        Scenes.Active.Add(new Node("Counter") { Components = { counter } });
        // Slow frames before StartCounting must not count.
        Frames(50, 0.1f);
        Assert.Equal(0, SaveManager.LevelFpsDropsCount);
        counter.StartCounting();
        Frames(100, 1 / 60f);
        Assert.Equal(0, SaveManager.LevelFpsDropsCount);
        Frames(50, 0.1f);
        Assert.Equal(1, SaveManager.LevelFpsDropsCount);
        // Smooth frames have to come between, or the next slow run would belong to the same dip.
        Frames(100, 1 / 60f);
        Frames(50, 0.1f);
        Assert.Equal(2, SaveManager.LevelFpsDropsCount);
    }

    private static void Frames(int count, float seconds)
    {
        for (var i = 0; i < count; i++)
            App.Frame(seconds);
    }
}
