namespace Content;

/// <summary>The large key at the right thumb. It pulses as long as it waits.</summary>
internal sealed class StartWaveButton : PushButton
{
    public StartWaveButton() : base(Panels.Green with { Radius = 46, Depth = 18 })
    {
        var (pop, pulse) = (Appearing.Grow(), Appearing.Pulse(1.05f));
        pulse.beginOnStart = false; // but with the key
        Rect = new Rect();
        Components.Add(pop);
        Components.Add(new Heard(pop) { Coming = ButtonSounds.Notice });
        Components.Add(new HapticButton { hapticType = HapticType.MediumImpact }, pulse, Shortcut.GoOn);
        Children.Add(new Image(Icons.Battle) { Rect = new Rect(116, 116) { At = Spot.Top, Y = -14 } });
        Children.Add(new Label("Start wave", Lettering.Key.At(38)) { Rect = new Rect(Length.Full - 24, 58) { At = Spot.Bottom, Y = 10 } });
    }

    public Vector2 Size { get; } = new(272, 216);
}
