namespace Content;

/// <summary>One setting: its icon, its name, and what changes it. Both windows of settings share them.</summary>
internal sealed class SettingsRow : Piece
{
    public const float Height = 112;

    private SettingsRow(string name, IPicture icon, PanelStyle tile, Node control)
    {
        Rect = new Rect(Length.Full, Height);
        Components.Add(new Panel(Panels.Tray));
        Children.Add(new Panel(tile with { Radius = 26, Depth = 8, Shadow = 0.2f })
        {
            Rect = new Rect(86, 86) { At = Spot.Left, X = 18 }, Children = { new Image(icon) { Rect = new Rect(60, 60) { Y = 3 } } },
        });
        Children.Add(new Label(name, Lettering.Strong.At(42))
        {
            Align = Spot.Left, Rect = new Rect(Length.Full - 160 - control.Rect.Width.Units, Length.Full) { At = Spot.Left, X = 128 },
        });
        control.Rect.At = Spot.Right;
        control.Rect.X = -22;
        Children.Add(control);
    }

    public static SettingsRow Sound() => new("Sound", Icons.Sound, Panels.Orange,
        Switch(SoundManager.Instance.IsSoundEnabled, static isOn => SoundManager.Instance.IsSoundEnabled = isOn));

    public static SettingsRow Music() => new("Music", Icons.Music, Panels.Purple,
        Switch(SoundManager.Instance.IsMusicEnabled, static isOn => SoundManager.Instance.IsMusicEnabled = isOn));

    /// <summary>Shows what it is about.</summary>
    public static SettingsRow Vibration() => new("Vibration", Icons.Vibration, Panels.Blue, Switch(HapticsManager.IsHapticEnable, static isOn =>
    {
        HapticsManager.IsHapticEnable = isOn;
        HapticsManager.Haptic(HapticType.Success);
    }));

    /// <summary>The window itself remembers it, and has a key of its own for it.</summary>
    public static SettingsRow FullScreen()
    {
        var choice = Switch(Device.IsFullScreen, static isOn => Device.IsFullScreen = isOn);
        choice.Components.Add(new FollowsWindow());
        return new SettingsRow("Full screen", Icons.FullScreen, Panels.Blue, choice);
    }

    /// <summary>Saved, as each scene begins with the saved one.</summary>
    public static SettingsRow Quality()
    {
        QualityLevelType[] qualities = [QualityLevelType.Low, QualityLevelType.Medium, QualityLevelType.High];
        var current = Array.IndexOf(qualities, QualitySettingsManager.GetCurrentQualityLevelType());
        var choice = new Chooser(current, "Low", "Medium", "High") { Rect = new Rect(450, 90) };
        choice.Changed += chosen => QualitySettingsManager.TrySetQualityLevel(SaveManager.QualitySettingLevelType = qualities[chosen]);
        return new SettingsRow("Graphics", Icons.Star, Panels.Green, choice);
    }

    public static SettingsRow Frames()
    {
        var changer = new ArrowNumbersChanger(SaveManager.FrameRate, 30, 60, 120);
        changer.OnNewValue += static frameRate => SaveManager.FrameRate = Device.FrameRate = frameRate;
        return new SettingsRow("Frame rate", Icons.Bolt, Panels.Red, changer);
    }

    public static SettingsRow Language() => new("Language", Icons.Globe, Panels.Yellow, new LanguageChanger());

    private static Switch Switch(bool isSet, Action<bool> write)
    {
        var choice = new Switch(isSet);
        choice.Changed += write;
        return choice;
    }

    /// <summary>A window takes its time to fill the screen: only what it tells anew counts.</summary>
    private sealed class FollowsWindow : Component, IFrameStep
    {
        private bool wasFull = Device.IsFullScreen;

        void IFrameStep.FrameStep()
        {
            if (wasFull == Device.IsFullScreen)
                return;
            wasFull = !wasFull;
            Node.Need<Switch>().Follow(wasFull);
        }
    }
}
