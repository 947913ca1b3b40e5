namespace Content;

/// <summary>All that hangs below a vehicle of the squad: its figure, its gun, its wheels, and who sits in it.</summary>
internal sealed class Coach(Figure figure, float height, float size) : Chassis(figure, height, size, HealthBars.Squad)
{
    /// <summary>So much harder to push than a soldier.</summary>
    private const float Mass = 12;

    private readonly List<Trail> tracks = [];

    /// <summary>Those who came in with the squad, the driver first. They take its looks.</summary>
    public List<ArmedPerson> Riders { get; } = [];

    public List<Node> Seats => Riders.ConvertAll(static rider => rider.Model);

    /// <summary>A wheel that steers about its own y.</summary>
    public Node Wheel(int bone, Vector3 at) =>
        Hang(new Node("Wheel") { LocalPosition = at, Components = { new Joint { Bone = bone, Mode = JointMode.TurnsBone } } });

    public ObjectRagdoll Rider(Vector3 at, Moves moves, Node? above = null)
    {
        var rider = new ArmedPerson(SoldierKinds.Soldier.Figures.In(LevelManager.Weather));
        Riders.Add(rider);
        return Seat(rider, at, moves, above);
    }

    /// <summary>A place on the vehicle, seen from its middle.</summary>
    public Node Place(Vector3 at) => Hang(new Node("Place") { LocalPosition = at });

    /// <summary>What one of its wheels, treads or runners leaves on the ground.</summary>
    public void Track(float x, float z, float width)
    {
        var track = new Track { Width = width / 2 };
        Model.Children.Add(new Node("Track") { LocalPosition = new Vector3(x, 0, z), Components = { track.Trail, track } });
        tracks.Add(track.Trail);
    }

    /// <summary>Makes the vehicle look, sound, aim and roll like this. Its strength remains to be set.</summary>
    public Node Build(VehicleUnit vehicle, Node turret, Node muzzle, Sound engine, Collider hull, float sight, float fuelSeconds)
    {
        vehicle.model = Model;
        vehicle.glowComponent = Glow;
        (vehicle.unitDataBehaviour, vehicle.meshRenderer) = (Data, Data.MainMesh);
        (vehicle.rotationTransform, vehicle.bulletController, vehicle.weapon) = (turret, muzzle.Get<BaseBulletController>(), muzzle.Get<Gun>());
        vehicle.playerActivator = new PlayerActivator();
        vehicle.trails = tracks;
        vehicle.fuel = FuelGauge.Hang(Model, Data.healthbarPositionTransform!.LocalPosition.Y + 1, fuelSeconds);
        (vehicle.speed, vehicle.distanceToMove, vehicle.isNeedTeleportViaRespawn) = (700, 0.3f, false);
        (vehicle.attackAngleVariation, vehicle.forceShootingRange) = (0.35f, 1.6f);
        (vehicle.parachutePrefab, vehicle.respawnOffset, vehicle.respawnFlyDuration, vehicle.respawnRotationStrength) = (Parachutes.Cargo, 8, 1.5f, 6);
        vehicle.flyCurve = Parachutes.Descent;
        vehicle.maxGravityApplyDistance = 0.1f;
        vehicle.canShowDamageNotifications = true;
        vehicle.damageNotificationColor = new() { [WeatherType.Any] = Colour.White };
        (vehicle.deathEffectPrefab, vehicle.deadBodyHideTime, vehicle.deadBodyFallTime) = (BlastEffects.ExplosionLarge, 1.2f, 1);
        vehicle.yAdditionalHideModel = -2 * Data.YOffsetForCenterObject;
        Body.Components.Add(new TossedWreck(vehicle));
        var body = new Body { Drag = 20, Mass = Mass, IsBlended = true };
        return new Node(vehicle.vehicleKey)
        {
            Layer = Layer.Vehicle,
            Components = { body, hull, vehicle, new Suspension(vehicle, Body), new Motor(vehicle, engine) },
            Children =
            {
                Model,
                new Node("Targeting") { Layer = Layer.SquadSight, Components = { new SphereCollider(sight) { IsTrigger = true }, vehicle.playerActivator } },
            },
        };
    }
}
