namespace Content;

/// <summary>Makes the battle's tune follow the battle: calm between the waves, and at its fullest when a boss comes or the base is about to fall.</summary>
public sealed class BattleTension : Component, IFrameStep
{
    private const int Crowd = 14;
    private const float WeakBase = 1 / 3f;

    private Held<BaseUnit> boss;

    void IFrameStep.FrameStep() =>
        Mixer.Tension = LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { IsLevelEnded: false } level ? Feel(level) : 0;

    protected override void Wake() => WaveController.OnBossSpawned += WaveController_OnBossSpawned;

    protected override void Destroyed()
    {
        WaveController.OnBossSpawned -= WaveController_OnBossSpawned;
        Mixer.Tension = 0;
    }

    private float Feel(SaveBaseLevel level)
    {
        var enemies = level.WaveController.SpawnedInWaveUnits.Count;
        if (enemies == 0)
            return 0;
        return boss.Value is { IsAlive: true } || level.MainBase.CurrentHealthFactor < WeakBase ? 3 : enemies >= Crowd ? 2 : 1;
    }

    private void WaveController_OnBossSpawned(BaseUnit unit) => boss = unit;
}
