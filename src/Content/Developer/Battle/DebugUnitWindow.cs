namespace Content;

/// <summary>Places and removes enemies by hand. Waves wait meanwhile; when it closes, whoever was placed walks to the base.</summary>
public sealed class DebugUnitWindow : BaseWindow, IClicked
{
    private const int EXPLODE_HIT_COLLIDERS_COUNT = 20, CameraPriority = 1000;

    /// <summary>Metres of the camera for each press, and for each physics step at full stick.</summary>
    private const float Zoom = 1;

    public required Button closeButton, alienateCameraButton, increaseCameraButton;
    public required Choice screenOptions, characterTypes, characterPrefabs;
    public List<EnemiesByType> enemies = [];

    /// <summary>Metres around a touch in which a unit is looked for.</summary>
    public float despawnRadius = 1;

    /// <summary>How the camera looks on, and from how far above the squad.</summary>
    public Vector3 cameraStartAngles = new(70, 0, 0);
    public float cameraOffset = 50;
    public required FloatingJoystick joystick;
    public float joystickMoveCoefficient = 0.3f;

    private readonly List<Enemy> spawnedEnemies = [];
    private readonly Collider[] hitAfterExplodeColliders = new Collider[EXPLODE_HIT_COLLIDERS_COUNT];
    private Node virtualCamera = null!;
    private WaveController? waveController;
    private SpawnUnitInRandomPlaceController? randomSpawner;

    public enum ScreenOptions
    {
        Move = 0,
        Spawn = 1,
        Despawn = 2,
    }

    private EnemiesByType? Offered => enemies.Find(entry => entry.characterType == Enum.GetValues<EnemyUnitType>()[characterTypes.Chosen]);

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

    void IClicked.Clicked(Touch touch)
    {
        if (Cameras.Main?.RayThrough(touch.Position / View.CanvasSize) is { } ray && Physics.Cast(ray, LayerMask.Ground, out var hit))
            TrackEvent(hit.Point);
    }

    public void TrackEvent(Vector3 point)
    {
        switch ((ScreenOptions)screenOptions.Chosen)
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
        closeButton.Clicked += _ => Hide();
        alienateCameraButton.Clicked += _ => virtualCamera.Position += Vector3.UnitY * Zoom;
        increaseCameraButton.Clicked += _ => virtualCamera.Position -= Vector3.UnitY * Zoom;
        joystick.OnJoystick += direction => virtualCamera.Position += new Vector3(direction.X, 0, direction.Y) * joystickMoveCoefficient;
        screenOptions.Options = Enum.GetNames<ScreenOptions>();
        screenOptions.Changed += option => joystick.Node.IsOn = option == (int)ScreenOptions.Move;
        characterTypes.Options = Enum.GetNames<EnemyUnitType>();
        characterTypes.Changed += _ => characterPrefabs.Options = [.. Offered?.enemies.Select(static enemy => enemy.ShortName) ?? []];
        virtualCamera = new Node("DebugCamera") { Components = { new VirtualCamera { Priority = CameraPriority } }, LocalAngles = cameraStartAngles };
        virtualCamera.LocalPosition = PlayerController.Instance.Position - virtualCamera.Forward * cameraOffset;
        Scenes.Active.Add(virtualCamera);
    }

    private void Spawn(Vector3 point)
    {
        if (characterPrefabs.Chosen < 0 || Offered?.enemies[characterPrefabs.Chosen] is not { } template)
            return;
        var enemy = template.Create(point, Turning.FromYaw(180), LevelManager.Instance.CurrentLevel?.EnemiesRoot);
        enemy.IsEnabledOnStart = true;
        spawnedEnemies.Add(enemy);
    }

    /// <summary>By his death: a wave ends only when each of its enemies has died.</summary>
    private void Despawn(Vector3 point)
    {
        var found = hitAfterExplodeColliders.AsSpan(0, Physics.Overlap(point, despawnRadius, LayerMask.Foes | LayerMask.Friends, hitAfterExplodeColliders));
        var (nearest, least) = ((BaseUnit?)null, float.MaxValue);
        foreach (var collider in found)
        {
            if (collider.Get<BaseUnit>() is { } unit && Vector3.Distance(unit.Position, point) is var distance && distance < least)
                (nearest, least) = (unit, distance);
        }
        nearest?.KillInstant();
    }

    public sealed record EnemiesByType(EnemyUnitType characterType, List<ITemplate<Enemy>> enemies);
}
