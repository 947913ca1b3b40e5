namespace Content;

/// <summary>Places and removes enemies by hand. Waves wait meanwhile; when it closes, whoever was placed walks to the base.</summary>
public sealed class DebugUnitWindow : BaseWindow, IClicked
{
    private const int EXPLODE_HIT_COLLIDERS_COUNT = 20, CameraPriority = 1000;

    /// <summary>Metres: the camera above the squad, its step at each press, and its way in each physics step at full stick.</summary>
    private const float CameraHeight = 50, Zoom = 1, Pace = 0.3f;

    /// <summary>Metres around a touch in which a unit is looked for.</summary>
    private const float DespawnRadius = 1;

    public static readonly Template<DebugUnitWindow> Window = new($"Windows/{WindowType.DebugUnit}", static () => new DebugUnitWindow());

    private readonly ILookup<EnemyUnitType, ITemplate<Enemy>> enemies =
        Assets.All<ITemplate<Enemy>>().ToLookup(static enemy => enemy.Authored.characterType);

    private readonly Choice action = new(Enum.GetNames<ScreenOptions>()), type = new(Enum.GetNames<EnemyUnitType>()), kind = new();
    private readonly FloatingJoystick joystick;
    private readonly List<Enemy> spawnedEnemies = [];
    private readonly Collider[] hitAfterExplodeColliders = new Collider[EXPLODE_HIT_COLLIDERS_COUNT];
    private Node virtualCamera = null!;
    private WaveController? waveController;
    private SpawnUnitInRandomPlaceController? randomSpawner;

    private DebugUnitWindow()
    {
        var ring = Stick.AtRest();
        joystick = new FloatingJoystick { background = ring.Rect, handle = ring.Children[0].Rect, isStaticEvent = false };
        joystick.OnJoystick += direction => virtualCamera.Position += new Vector3(direction.X, 0, direction.Y) * Pace;
        action.Changed += option => joystick.Node.IsOn = option == (int)ScreenOptions.Move;
        type.Changed += _ => kind.Options = [.. Offered.Select(static enemy => enemy.ShortName)];
        var close = Sheet.Key("Close", () => Hide());
        close.Components.Add(Shortcut.Back);
        Rect = new Rect();
        Children.Add(new Node("Camera") { Rect = new Rect(), Components = { joystick }, Children = { ring } });
        Children.Add(new Panel(Plain.Field)
        {
            CatchesPresses = true, Rect = new Rect(1020, 170) { At = Spot.Top, Y = -130 },
            Children =
            {
                new Column
                {
                    Gap = 12, Rect = new Rect(Length.Full - 32, Length.Full - 32),
                    Children = { Sheet.Line(action, type, kind), Sheet.Line(Sheet.Key("Up", () => Lift(Zoom)), Sheet.Key("Down", () => Lift(-Zoom)), close) },
                },
            },
        });
    }

    public enum ScreenOptions
    {
        Move = 0,
        Spawn = 1,
        Despawn = 2,
    }

    private IEnumerable<ITemplate<Enemy>> Offered => enemies[Enum.GetValues<EnemyUnitType>()[type.Chosen]];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        waveController?.IsNeedSpawn = false;
        randomSpawner?.IsNeedSpawn = false;
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        waveController?.IsNeedSpawn = true;
        randomSpawner?.IsNeedSpawn = true;
        virtualCamera.Destroy();
        if (Scenes.Find<InGameBase>() is not { } home)
            return;
        foreach (var enemy in spawnedEnemies)
        {
            if (enemy.Exists() && enemy.IsAlive)
                enemy.SetMovementByPoints([home.Node], float.PositiveInfinity, shouldPreserveOffset: false);
        }
    }

    /// <summary>What a press on the field does from now on, and with whom.</summary>
    public void Choose(ScreenOptions option, EnemyUnitType enemy)
    {
        action.Chosen = (int)option;
        type.Chosen = Array.IndexOf(Enum.GetValues<EnemyUnitType>(), enemy);
    }

    void IClicked.Clicked(Touch touch)
    {
        if (Cameras.Main?.RayThrough(touch.Position / View.CanvasSize) is { } ray && Physics.Cast(ray, LayerMask.Ground, out var hit))
            TrackEvent(hit.Point);
    }

    public void TrackEvent(Vector3 point)
    {
        switch ((ScreenOptions)action.Chosen)
        {
            case ScreenOptions.Spawn:
                Spawn(point);
                break;
            case ScreenOptions.Despawn:
                Despawn(point);
                break;
        }
    }

    protected override void Wake()
    {
        waveController = Scenes.Find<WaveController>();
        randomSpawner = Scenes.Find<SpawnUnitInRandomPlaceController>();
        virtualCamera = new Node("DebugCamera") { Components = { new VirtualCamera { Priority = CameraPriority } }, LocalAngles = new Vector3(70, 0, 0) };
        virtualCamera.LocalPosition = PlayerController.Instance.Position - virtualCamera.Forward * CameraHeight;
        Scenes.Active.Add(virtualCamera);
    }

    private void Lift(float metres) => virtualCamera.Position += Vector3.UnitY * metres;

    private void Spawn(Vector3 point)
    {
        if (Offered.ElementAtOrDefault(kind.Chosen) is not { } template)
            return;
        var enemy = template.Create(point, Turning.FromYaw(180), LevelManager.Instance.CurrentLevel?.EnemiesRoot);
        enemy.IsEnabledOnStart = true;
        spawnedEnemies.Add(enemy);
    }

    /// <summary>By his death: a wave ends only when each of its enemies has died.</summary>
    private void Despawn(Vector3 point)
    {
        var found = hitAfterExplodeColliders.AsSpan(0, Physics.Overlap(point, DespawnRadius, LayerMask.Foes | LayerMask.Friends, hitAfterExplodeColliders));
        var (nearest, least) = ((BaseUnit?)null, float.MaxValue);
        foreach (var collider in found)
        {
            if (collider.Get<BaseUnit>() is { } unit && Vector3.Distance(unit.Position, point) is var distance && distance < least)
                (nearest, least) = (unit, distance);
        }
        nearest?.KillInstant();
    }
}
