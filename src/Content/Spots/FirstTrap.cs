namespace Content;

/// <summary>The first place in the player's life that sells a trap is worth a look, unless it opens before his eyes.</summary>
internal sealed class FirstTrap : Component
{
    private const float Metres = 24;

    /// <summary>Seconds: so that what the wave has left is in the purse first, and of the look.</summary>
    private const float Delay = 1.2f, Duration = 2.6f;

    /// <summary>Of the picture: what opens so near to its edge is easily missed.</summary>
    private const float Rim = 0.15f;

    private DistantView view = null!;

    protected override void Wake()
    {
        if (SaveManager.WasTrapShown)
            return;
        view = new DistantView(Node, Metres);
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    private void WaveController_OnWaveCompleted(int wave) => Tweens.Delay(Delay, this, static first => first.Look()).LinkTo(Node);

    private void Look()
    {
        if (SaveManager.WasTrapShown || LevelManager.Instance.CurrentLevel is not { IsDecided: false, WaveController.IsWaveRunning: false }
            || Node.GetBelow<OneTimeDefenceUnit>() is not { } trap)
            return;
        SaveManager.WasTrapShown = true;
        if (!Cameras.IsOnScreen(trap.Node.Position, Rim))
            view.Show(trap.Node, Duration);
    }
}
