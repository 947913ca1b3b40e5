/*
 * Plays through the campaign by completing levels and checks which path LevelsSequence offers next
 * and how much combat power it asks for. Two handmade levels, A and B, come from one config value
 * and a pool of five from another; tests replace the pool when they need a special one. Progress
 * and the order of the pool are kept in the save, which is why clearing the caches can stand for a
 * restart.
 */
namespace Game.Tests;

public class CampaignTests : DataTest
{
    public CampaignTests()
    {
        var handmade = new PregeneratedLevelPathList { levels = [new() { path = "A", requiredCombatPower = 40 }, new() { path = "B" }] };
        Config.pregenerated_levels = QanJson.ToJson(handmade);
        Config.pregenerated_random_levels = QanJson.ToJson(Pool("1", "2", "3", "4", "5"));
    }

    /// <summary>
    /// The paths of the current level and the four after it. Looking ahead does not count as
    /// playing.
    /// </summary>
    private static string[] Next =>
        [.. Enumerable.Range(ProgressManager.LastCompletedLevel, 5).Select(static i => LevelsSequence.GetPathByLevelIndex(i, out _))];

    /// <summary>Also after a restart: a level in progress must be found again.</summary>
    [Fact]
    public void HandmadeLevelsComeFirstAndThenThePoolInAnOrderThatChangesWithEachPass()
    {
        Assert.Equal(["A", "B"], Next[..2]);
        Win(2);
        var firstPass = Next;
        Assert.Equal(["1", "2", "3", "4", "5"], firstPass.Order());
        // Four of the five are won, so the last of the pass is current; one more win opens the
        // next pass.
        Win(4);
        Assert.Equal(firstPass[4], LevelsSequence.GetCurrentLevelPath());
        Win(1);
        var secondPass = Next;
        Assert.NotEqual(firstPass, secondPass);
        // With the caches empty, the order has to come from the save.
        Caches.Clear();
        Assert.Equal(secondPass, Next);
        Assert.Equal(firstPass, LevelsSequence.CompletedRandomLevelsSequence);
        Win(7);
        // Fourteen wins less the two handmade levels make twelve: two full passes of five are
        // listed, the two wins of the third pass are not yet.
        Assert.Equal(10, LevelsSequence.CompletedRandomLevelsSequence.Count);
    }

    [Fact]
    public void NoLevelOfThePoolComesTwiceInARow()
    {
        // With two levels in the pool every second win crosses from one pass to the next, where a
        // repeat could happen.
        Config.pregenerated_random_levels = QanJson.ToJson(Pool("1", "2"));
        Win(2);
        for (var pass = 0; pass < 20; pass++)
        {
            var last = LevelsSequence.GetCurrentLevelPath();
            Win(1);
            Assert.NotEqual(last, LevelsSequence.GetCurrentLevelPath());
        }
    }

    [Fact]
    public void TheCampaignIsNotFollowedByItsLastLevel()
    {
        // The campaign ends with B, so the pool, which holds B too, has to open with A at every
        // draw.
        Config.pregenerated_random_levels = QanJson.ToJson(Pool("A", "B"));
        Win(2);
        for (var draw = 0; draw < 30; draw++)
        {
            Assert.Equal("A", LevelsSequence.GetCurrentLevelPath());
            LevelsSequence.TryShuffleRandomLevels();
        }
    }

    [Fact]
    public void APoolWithALevelThatIsGoneIsMixedAnew()
    {
        Win(2);
        // The saved order has as many levels as the pool, so a comparison of counts would not
        // notice the missing one.
        SaveManager.CurrentRandomLevelPathList = Pool("1", "Gone", "3", "4", "5");
        Caches.Clear();
        Assert.DoesNotContain("Gone", Next);
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(int.MaxValue, 10_000)]
    public void AnAbsurdCountOfWinsLeavesALevelToPlay(int won, int next)
    {
        // Written straight into the store, past ProgressManager, as a damaged save would have it.
        // Reading brings -1 up to level 1 and the huge number down to 10000.
        App.Store.Set("last_completed_level", won);
        Assert.Equal(next, ProgressManager.CurrentLevelNumber);
        Assert.NotEmpty(LevelsSequence.GetCurrentLevelPath());
    }

    [Fact]
    public void WithoutAPoolTheHandmadeLevelsComeAgain()
    {
        Config.pregenerated_random_levels = "";
        // Three wins in A, B, A, B, A leave the second B as current.
        Win(3);
        Assert.Equal(["B", "A"], Next[..2]);
    }

    /// <summary>Half a point goes to the even neighbour, and asking again changes nothing.</summary>
    [Theory]
    [InlineData(1000, 1300)]
    [InlineData(1002, 1302)]
    public void ALevelOfThePoolAsksForMoreThanTheOneBefore(int before, int expected)
    {
        // The rows are out of order on purpose. After three wins the row for 5 applies: 1000 *
        // 1.25 + 50 = 1300, and 1002 * 1.25 = 1252.5 becomes 1252, plus 50 is 1302. The factor 9
        // of the other rows would show at once.
        Config.combat_power_remote_info = """
            {"maxLevelCombatPowerValue":2000,"randomLevelCombatPowerInfos":[
            {"targetRandomLevelIndex":5,"requiredCombatPowerFactor":1.25},{"targetRandomLevelIndex":3,"requiredCombatPowerFactor":9},
            {"targetRandomLevelIndex":9,"requiredCombatPowerFactor":9}]}
            """;
        SaveManager.AddedCombatPower = 50;
        // Level A asks for 40, and the added 50 make 90.
        Assert.Equal(90, LevelsSequence.GetCurrentLevelCombatPower());
        ProgressManager.LastCompletedLevel = 3;
        SaveManager.LevelCombatPower = before;
        // Asked twice, because a result that fed back into the saved power would grow the second
        // time.
        Assert.Equal((expected, expected), (LevelsSequence.GetCurrentLevelCombatPower(), LevelsSequence.GetCurrentLevelCombatPower()));
    }

    private static LevelPathList Pool(params string[] paths) => new() { levels = [.. paths.Select(static path => new LevelPath { path = path })] };

    private static void Win(int levels)
    {
        // The win is counted before the shuffle is tried, so that a finished pass can be followed
        // by a new order.
        for (; levels > 0; levels--)
        {
            LevelsSequence.LevelCompleted();
            LevelsSequence.TryShuffleRandomLevels();
        }
    }
}
