namespace Content;

/// <summary>Enemies by hand, and a bomb against them.</summary>
public static class EnemySheets
{
    public static readonly Template<DebugUnitWindow> Place = new($"Windows/{WindowType.DebugUnit}", static () =>
    {
        var close = Sheet.Key("Close");
        var farther = Sheet.Key("Up");
        var nearer = Sheet.Key("Down");
        var action = new Choice();
        var type = new Choice();
        var kind = new Choice();
        var ring = Stick.AtRest();
        var joystick = new FloatingJoystick { background = ring.Rect, handle = ring.Children[0].Rect, isStaticEvent = false };
        return new Node
        {
            Rect = new Rect(),
            Components =
            {
                new DebugUnitWindow
                {
                    closeButton = close, alienateCameraButton = farther, increaseCameraButton = nearer, screenOptions = action, characterTypes = type,
                    characterPrefabs = kind, joystick = joystick, enemies = All(),
                },
            },
            Children =
            {
                new Node("Camera") { Rect = new Rect(), Components = { joystick }, Children = { ring } },
                new Panel(Plain.Field)
                {
                    CatchesPresses = true, Rect = new Rect(1020, 170) { At = Spot.Top, Y = -130 },
                    Children =
                    {
                        new Column
                        {
                            Gap = 12, Rect = new Rect(Length.Full - 32, Length.Full - 32),
                            Children = { Sheet.Line(action, type, kind), Sheet.Line(farther, nearer, close) },
                        },
                    },
                },
            },
        };
    });

    public static readonly Template<NukeWindow> Nuke = new($"Windows/{WindowType.Nuke}", static () =>
    {
        var fire = Sheet.Key("Bomb");
        fire.Rect = new Rect(200, 120) { At = Spot.Left, X = 20 };
        return new Node
        {
            Rect = new Rect(), Components = { new NukeWindow { fireButton = fire, nukeObject = fire, bombPrefab = SquadShots.Rocket } }, Children = { fire },
        };
    });

    private static List<DebugUnitWindow.EnemiesByType> All() =>
    [
        .. from enemy in Assets.All<ITemplate<Enemy>>()
           group enemy by enemy.Authored.characterType into kind
           select new DebugUnitWindow.EnemiesByType(kind.Key, [.. kind]),
    ];
}
