namespace Content;

/// <summary>One setting: its icon, its name, and what changes it. Both windows of settings share them.</summary>
internal sealed class SettingsRow : Piece
{
    public const float Height = 112;

    private static readonly PanelPicture chosen = new("Settings/Chosen", Panels.Green with { Radius = 26, Depth = 7, Shadow = 0.2f, Outline = 4 });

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
            Align = Spot.Left, Rect = new Rect(Length.Full - 490, Length.Full) { At = Spot.Left, X = 128 },
        });
        control.Rect.At = Spot.Right;
        control.Rect.X = -22;
        Children.Add(control);
    }

    public static SettingsRow Sound() => new("Sound", Icons.Sound, Panels.Orange,
        Switch(static () => SoundManager.Instance.IsSoundEnabled, static isOn => SoundManager.Instance.IsSoundEnabled = isOn));

    public static SettingsRow Music() => new("Music", Icons.Music, Panels.Purple,
        Switch(static () => SoundManager.Instance.IsMusicEnabled, static isOn => SoundManager.Instance.IsMusicEnabled = isOn));

    /// <summary>Shows what it is about.</summary>
    public static SettingsRow Vibration() => new("Vibration", Icons.Vibration, Panels.Blue, Switch(static () => HapticsManager.IsHapticEnable, static isOn =>
    {
        HapticsManager.IsHapticEnable = isOn;
        HapticsManager.Haptic(HapticType.Success);
    }));

    /// <summary>A press anywhere goes on to the next one.</summary>
    public static SettingsRow Quality()
    {
        const float width = 400, room = width / 3;
        var button = new QualitySettingsButton();
        var tray = new Panel(Panels.Wood with { Radius = 32, Depth = 0, Gloss = 0, Shadow = 0, Rim = 0.15f })
        {
            Rect = new Rect(width, 88),
            Components = { new Button { Action = static () => ButtonSounds.ToggleOn.Play() }, button, new PressedButtonAnimation() },
        };
        Offer(QualityLevelType.Low, "Low", -room);
        Offer(QualityLevelType.Medium, "Medium", 0);
        Offer(QualityLevelType.High, "High", room);
        return new SettingsRow("Graphics", Icons.Star, Panels.Green, tray);

        void Offer(QualityLevelType quality, string name, float x)
        {
            var sign = new Image(chosen) { Rect = new Rect(room - 4, Length.Full - 14) { X = x * 0.98f }, Components = { new Popping(seconds: 0.25f) } };
            button.choices[quality] = sign;
            tray.Children.Add(sign);
            tray.Children.Add(new Label(name, Lettering.Number.At(30)) { Rect = new Rect(room - 18, Length.Full) { X = x * 0.98f } });
        }
    }

    public static SettingsRow Frames()
    {
        var number = new Label("60", Lettering.Strong.At(46)) { Rect = new Rect(140, Length.Full) };
        CustomButton less = new(), more = new();
        var changer = new ArrowNumbersChanger { numberText = number, decreaseButton = less, increaseButton = more, numbers = { 30, 60, 120 } };
        return new SettingsRow("Frame rate", Icons.Bolt, Panels.Red, new Node("Changer")
        {
            Rect = new Rect(330, 88), Components = { new ArrowsFramerateChanger { arrowNumbersChanger = changer }, changer },
            Children = { Arrow(Icons.Back, less, Spot.Left), number, Arrow(Icons.Arrow, more, Spot.Right) },
        });

        static IconButton Arrow(IPicture icon, CustomButton button, Vector2 at) =>
            new(icon, size: Space.Touch) { Rect = new Rect(Space.Touch, Space.Touch) { At = at }, Components = { button } };
    }

    public static SettingsRow Language() => new("Language", Icons.Globe, Panels.Yellow, new TextButton("English", Panels.Blue, size: 38)
    {
        Rect = new Rect(330, 92), Components = { new LanguageButton() },
    });

    private static Switch Switch(Func<bool> read, Action<bool> write) => new(isSet: true) { Components = { new StoredChoice(read, write) } };

    /// <summary>Lets the switch on its node show and change what the player has chosen.</summary>
    private sealed class StoredChoice(Func<bool> read, Action<bool> write) : Component
    {
        protected override void Wake()
        {
            var choice = Node.Need<Switch>();
            choice.IsSet = read();
            choice.Button.Clicked += _ => write(choice.IsSet);
        }
    }
}
