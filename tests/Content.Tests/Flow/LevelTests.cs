namespace Content.Tests;

/// <summary>Plays the beginning of each level. Whatever is wrong with one logs an error.</summary>
public class LevelTests : FlowTest
{
    private const float Seconds = 20;

    public static TheoryData<string> Names => [.. Campaign.Templates.Select(static level => level.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void TheSquadLandsAndTheFirstWaveComes(string name)
    {
        Start(GameScene.Scene);
        DebugLevelController.TestLevelPath = name;
        Until(static () => IsSquadFree, 10);
        Level!.WaveController.ForceStartWave();
        Frames((int)(Seconds / Clock.PhysicsStep));
        Assert.NotEmpty(Level.WaveController.SpawnedInWaveUnits);
    }
}
