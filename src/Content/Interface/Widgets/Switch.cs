namespace Content;

/// <summary>On or off, with a knob that slides over.</summary>
public sealed class Switch : CustomButton, IFrameStep, IHovered
{
    private const float Seconds = 0.22f;

    private static readonly PanelStyle on = Flat(Panels.Green), off = Flat(Panels.Grey);

    private readonly Panel track, knob;
    private float place;

    public Switch(bool isSet = false)
    {
        Rect = new Rect(156, 84);
        place = isSet ? 1 : 0;
        IsSet = isSet;
        Button.Action = Turn;
        Button.TakesDoubleClickAsOne = true;
        track = new Panel(Track(isSet));
        knob = new Panel(Panels.Cream with { Radius = 50, Depth = 9, Shadow = 0.25f }) { Rect = new Rect(88, 92) };
        Components.Add(track);
        Children.Add(knob);
        Slide();
    }

    /// <summary>The player has turned it over.</summary>
    public event Action<bool>? Changed;

    public bool IsSet { get; private set; }

    /// <summary>Somebody else has changed what it stands for.</summary>
    public void Follow(bool isSet) => IsSet = isSet;

    void IFrameStep.FrameStep()
    {
        var goal = IsSet ? 1 : 0;
        if (place == goal)
            return;
        place = Math.Clamp(place + (IsSet ? 1 : -1) * Clock.RealFrameSeconds / Seconds, 0, 1);
        Slide();
    }

    void IHovered.Hovered(bool isOver) => knob.IsLit = isOver && Button.Works;

    private void Turn()
    {
        IsSet = !IsSet;
        (IsSet ? ButtonSounds.ToggleOn : ButtonSounds.ToggleOff).Play();
        Changed?.Invoke(IsSet);
    }

    private void Slide()
    {
        track.Style = Track(place > 0.5f);
        var eased = IsSet ? Ease.OutBack.At(place) : 1 - Ease.OutBack.At(1 - place);
        knob.Rect.X = (eased - 0.5f) * (156 + 4 - 88);
    }

    private static PanelStyle Track(bool isOn) => isOn ? on : off;

    private static PanelStyle Flat(PanelStyle style) => style with { Radius = 42, Depth = 0, Shadow = 0, Gloss = 0.1f, Rim = 0.15f };
}
