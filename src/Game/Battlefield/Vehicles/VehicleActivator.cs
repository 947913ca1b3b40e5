namespace Game;

/// <summary>
/// Where the squad gets into a vehicle. It waits unseen until its vehicle has come down; then a ring fills while the squad stands beside it.
/// When the vehicle is lost, the squad is back on its feet, and a new one comes after a while.
/// </summary>
public partial class VehicleActivator : Component
{
    /// <summary>Seconds before its vehicle comes: the first time, and after each loss.</summary>
    public float delayToSpawn, delayToReSpawn;
    public TriggerCollisionChecker activateZone = null!;
    public VehicleUnit vehicleUnit = null!;
    public PlayerActivator playerActivator = null!;
    public VehicleActivatorUi vehicleActivatorUi = null!;

    /// <summary>Seconds of a full ring.</summary>
    public float timeToActivate;

    /// <summary>Half of the vehicle's width.</summary>
    public float pointToFollowColliderRadius;
    public VehicleType vehicleType;

    /// <summary>Nobody stands where the vehicle comes down, or walks through it while it waits.</summary>
    public Node? waitingHull;

    private readonly object activateId = new();
    private bool isActivated, isBoarding, canGetIn;
    private PointToFollow? leadBeside;
    private Vector3 startVehicleLocalPosition;
    private Quaternion startVehicleLocalRotation;

    public event Action? OnVehicleKill;

    /// <summary>Somebody gets in.</summary>
    public event Action? OnUsed;

    /// <summary>Off, somebody else brings its vehicle.</summary>
    public bool IsAutoSpawn { get; set; } = true;

    /// <summary>Seconds of the clock: whoever has stopped beside it since then has stopped for it, though it was not there yet.</summary>
    public double? AwaitedSince { get; set; }
    public TriggerCollisionChecker ActivateZone => activateZone;

    /// <summary>Seated where it stood first. Not before the activator's own start.</summary>
    /// <param name="callback">when it can be boarded</param>
    public virtual void SpawnUnit(Action? callback)
    {
        Node.IsOn = true;
        vehicleUnit.OnKill -= VehicleUnit_OnKill;
        vehicleUnit.OnKill += VehicleUnit_OnKill;
        Park();
        vehicleUnit.Node.LocalPosition = startVehicleLocalPosition;
        vehicleUnit.Node.LocalRotation = startVehicleLocalRotation;
        waitingHull?.IsOn = true;
        var isFirstTime = !SaveManager.UnlockedVehicleUnits.Contains(vehicleType);
        var fpsTag = $"{vehicleType.ToSnakeCase()}_vehicle_spawn{(isFirstTime ? "_first" : "")}";
        PlexaController.StartFpsTag(fpsTag);
        vehicleUnit.Spawn(() =>
        {
            vehicleUnit.IsAlive = false;
            callback?.Invoke();
            if (!isFirstTime)
                PlexaController.EndFpsTag(fpsTag);
        });
        if (isFirstTime)
            ShowFirstAppearance(fpsTag);
    }

    protected override void Wake()
    {
        waitingHull?.IsOn = false;
        LevelManager.OnLevelPrepareEnd += LevelManager_OnLevelPrepareEnd;
        activateZone.OnEnter += ActivateZone_OnEnter;
        activateZone.OnExit += ActivateZone_OnExit;
        vehicleUnit.OnLand += VehicleUnit_OnLand;
        vehicleUnit.FindLinksInspector();
        Park();
    }

    protected override void Start()
    {
        RewardTicketUser.Instance.TryAdd(this);
        startVehicleLocalPosition = vehicleUnit.Node.LocalPosition;
        startVehicleLocalRotation = vehicleUnit.Node.LocalRotation;
        vehicleActivatorUi.ChangeFillAmount(0);
        vehicleActivatorUi.Node.IsOn = false;
        if (IsAutoSpawn)
            SpawnLater(delayToSpawn);
        Node.IsOn = false;
    }

    protected override void Destroyed()
    {
        LevelManager.OnLevelPrepareEnd -= LevelManager_OnLevelPrepareEnd;
        Tweens.Kill(activateId);
        Tweens.Kill(this);
    }

    /// <summary>The vehicle is there, and nobody's.</summary>
    private void Park()
    {
        vehicleUnit.IsAlive = vehicleUnit.IsOn = playerActivator.IsOn = false;
        vehicleUnit.Rigidbody!.IsKinematic = true;
        vehicleUnit.Collider!.IsOn = false;
    }

    private void SpawnLater(float seconds) => Tweens.Delay(seconds, this, static activator => activator.SpawnUnit(null)).SetId(this);

    private void VehicleUnit_OnLand()
    {
        isActivated = false;
        canGetIn = true;
        wasOnScreen = false;
        vehicleActivatorUi.Node.IsOn = true;
        vehicleActivatorUi.ChangeFillAmount(0);
    }

    protected virtual void GetOutOfVehicle() => PlayerController.Instance.GetFromVehicle();

    /// <summary>It hears of it from inside the vehicle's end.</summary>
    private void VehicleUnit_OnKill()
    {
        GetOutOfVehicle();
        OnVehicleKill?.Invoke();
        isActivated = false;
        wasOnScreen = true;
        if (IsAutoSpawn)
            SpawnLater(delayToReSpawn);
    }
}
