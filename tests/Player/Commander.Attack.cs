namespace Player;

/// <summary>
/// What is to be done when no wave can be called, as marks over the map tell: a first tower to build, a flag to take, a fortress to bring down.
/// </summary>
internal sealed partial class Commander
{
    private bool TryAdvance(SaveBaseLevel level, Vector3 squad)
    {
        if (level.WaveController.IsWaveRunning)
            return false;
        if (level.StartUnitForBuild is { WasKilledOnce: false })
            Stand(level.MainBase.Node.Position); // the chest with its steel is there
        else if (level.enemySpawnUnits.Find(static post => post.IsSpawned) is { } post && AreWavesOver(level))
            Besiege(post.SpawnedUnit!, squad);
        else if (FindFlag(level) is { } flag)
            Stand(flag.TutorialPoint.Position - flag.Node.Forward); // not round the corner of its wall
        else if (level.enemyBase is { IsAlive: true } fortress && AreWavesOver(level))
            Besiege(fortress, squad);
        else
            return false;
        return true;
    }

    private void Besiege(BaseUnit target, Vector3 squad) => Stand(target.Position + AwayFrom(target, squad) * FightsFrom);

    private static bool AreWavesOver(SaveBaseLevel level) => level.WaveController.NextWaveIndex >= level.WaveController.WavesCount;

    private static WaveGate? FindFlag(SaveBaseLevel level)
    {
        foreach (var (wave, gates) in level.waveGatesController?.waveGateList ?? [])
        {
            if (wave <= level.WaveController.NextWaveIndex && gates.waveGates.Find(static gate => !gate.IsOpened) is { } shut)
                return shut;
        }
        return null;
    }
}
