namespace Game;

/// <summary>Sets up the gold chests of a level, and remembers which were collected.</summary>
public class LevelChestsInitializer(SaveBaseLevel level, WaveController waveController)
{
    protected readonly SaveBaseLevel level = level;
    protected readonly WaveController waveController = waveController;

    public void Initialize() { }

    public void ReleaseResources() { }
}
