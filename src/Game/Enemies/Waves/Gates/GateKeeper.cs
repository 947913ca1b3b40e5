namespace Game;

/// <summary>Opens a gate that is shut for the squad to the enemy's own people, and shuts it behind them.</summary>
public sealed class GateKeeper : Component, IFrameStep
{
    /// <summary>Seconds: after the last of them has passed, and from a wave's start until its first ones have landed behind the gate.</summary>
    private const float AfterLast = 1.5f, UntilFirst = 6;

    public required WaveGate gate;

    /// <summary>The zone on both sides of the gate in which he sees them.</summary>
    public required TriggerCollisionChecker passage;

    private readonly Occupants<Enemy> passing = new();
    private float secondsOpen;

    void IFrameStep.FrameStep()
    {
        secondsOpen = MathF.Max(secondsOpen - Clock.FrameSeconds, passing.All.Count > 0 ? AfterLast : 0);
        gate.SetAjar(secondsOpen > 0);
    }

    protected override void Wake()
    {
        passage.OnEnter += Passage_OnEnter;
        passage.OnExit += passing.Leave;
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
    }

    protected override void Destroyed() => WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;

    private void Passage_OnEnter(Collider other)
    {
        if (other.Get<Enemy>() is { } enemy)
            passing.Enter(other, enemy);
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int wave) => secondsOpen = UntilFirst;
}
