namespace Game;

/// <summary>Whoever opens a wave hurries until the player sees somebody: nothing is longer than an empty road.</summary>
public sealed class Vanguard : Component, IFrameStep
{
    /// <summary>Of their own speed.</summary>
    public float haste = 5;

    /// <summary>Seconds from the wave's start. Whoever is not seen then has another goal than the squad.</summary>
    public float longest = 12;

    private double end;
    private int hurrying;

    protected override void Wake() => WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;

    protected override void Destroyed() => WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;

    void IFrameStep.FrameStep()
    {
        if (end == 0 || LevelManager.Instance.CurrentLevel is not { } level)
            return;
        var units = level.WaveController.SpawnedInWaveUnits;
        var isOver = Clock.Seconds > end || units.Exists(static unit => unit.Exists() && Cameras.IsOnScreen(unit.Position));
        if (isOver)
        {
            foreach (var unit in units)
                unit.Changes.TakeBack(this);
            end = 0;
            return;
        }
        for (; hurrying < units.Count; hurrying++)
            units[hurrying].Changes.Give(this, speed: haste);
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex) => (end, hurrying) = (Clock.Seconds + longest, 0);
}
