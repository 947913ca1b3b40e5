namespace Content.Tests;

/// <summary>Plays the beginning of each level. Whatever is wrong with one logs an error.</summary>
public class LevelTests : FlowTest
{
    private const float Seconds = 20;

    public static TheoryData<string> Names => [.. Campaign.Templates.Select(static level => level.Name)];

    [Fact]
    public void NobodyWaitsLongForAWave()
    {
        StartLevel();
        Level!.WaveController.ForceStartWave();
        Until(static () => Level!.WaveController.SpawnedInWaveUnits.Exists(static enemy => Cameras.IsOnScreen(enemy.Position)), 10);
        var seen = Level.WaveController.SpawnedInWaveUnits[0];
        Frames(2);
        Assert.Equal(1, seen.Changes.Speed);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void TheSquadLandsAndTheFirstWaveComes(string name)
    {
        Start(GameScene.Scene);
        LevelManager.TestLevelPath = name;
        Until(static () => IsSquadFree, 10);
        Level!.WaveController.ForceStartWave();
        Frames((int)(Seconds / Clock.PhysicsStep));
        Assert.NotEmpty(Level.WaveController.SpawnedInWaveUnits);
    }
}
