namespace Content;

/// <summary>The first place in the player's life that sells a trap is worth a look: it opens out of his sight.</summary>
internal sealed class FirstTrap : Component
{
    private const float Degrees = 48, Metres = 24;

    /// <summary>Seconds: so that what the wave has left is in the purse first, and of the look.</summary>
    private const float Delay = 1.2f, Duration = 2.6f;

    private readonly Node view = new("Look at the trap")
    {
        IsOn = false, LocalAngles = new Vector3(Degrees, 0, 0),
        Components = { new VirtualCamera { Offset = VirtualCamera.Above(Degrees, Metres), Lag = 0 } },
    };

    protected override void Wake()
    {
        if (SaveManager.WasTrapShown)
            return;
        Node.Children.Add(new Node("First trap") { Components = { new VirtualCameraScale() }, Children = { view } });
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
        var camera = view.Need<VirtualCamera>();
        camera.Follow = trap.Node;
        CloseUp.Show(camera, Duration);
    }
}
