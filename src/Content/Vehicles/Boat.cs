namespace Content;

public static partial class Vehicles
{
    /// <summary>Metres over the bottom of a lake, where boats roll like everybody else.</summary>
    private const float Afloat = 0.4f;

    private static readonly Model jetty = new("Vehicles/Jetty", static m => Bridges.Build(m, length: 3.2f, width: 1.5f, Biomes.Oasis));

    /// <summary>Nobody on foot reaches it. It lies at the end of a jetty, to the right of whoever waits there, and breaks on the shore.</summary>
    public static readonly Template<CarVehicleActivator> GunBoat = new("Vehicles/GunBoatPlace", static () =>
    {
        var ride = new Coach(TransportFigures.Boat, 1.9f, 1.4f, Afloat) { Dust = WaterEffects.Wake, Landing = WaterEffects.Splash };
        var turret = ride.SideTurret(TransportFigures.Gun, new Vector3(0, 0.9f, 0.9f));
        var weapon = new BulletController { bulletPrefab = SquadShots.HeavyBullet };
        var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0, 0.95f), weapon, MuzzleEffects.TwinCannon);
        var boat = new BoatUnit
        {
            vehicleKey = "boat", damageOnCollision = 250, grip = 0.25f, vehicleSpeed = 7000,
            healthSettings = HealthOf(800), fireRate = 5, bulletDamage = 26, bulletRange = 15, criticalChance = 0.05f, criticalDamageCoefficient = 2,
            rotationSpeed = 3.5f, bodyRotationSpeed = 10, isNeedRotateByXAxis = true, checkYPositionForRange = true, // gliders
        };
        var figure = SoldierKinds.Soldier.Figures.In(LevelManager.Weather);
        ride.Rider(new Vector3(0, 0.55f, 0.35f), HumanMoves.Steering);
        ride.Rider(new Vector3(0.6f, 0.5f, -0.35f), HumanMoves.Sitting(figure));
        ride.Rider(new Vector3(-0.6f, 0.5f, -0.35f), HumanMoves.Sitting(figure));
        ride.Tracks(0.75f, -2, 0.5f, isFoam: true);
        ride.Body.Components.Add(Endless.Bob(0.05f, 2.4f));
        var place = new CarVehicleActivator
        {
            vehicleSoldiers = ride.Seats,
            showSoldierAmplitude = 0.5f, showSoldierTime = 0.3f, shouldDisableGunOnStart = false,
            transformsToSit = [ride.Place(new Vector3(-2.6f, 0, 0)), ride.Place(new Vector3(-0.4f, 0, 0))],
            soldierDelayToSit = 0.2f, soldierDelayToHide = 0.9f,
        };
        var node = ride.Build(boat, turret, muzzle, MachineSounds.Boat, new CapsuleCollider(1.1f, 2), sight: 12, fuelSeconds: 50);
        boat.deathEffectPrefab = WaterEffects.Shipwreck;
        var pier = Parking.Of(place, VehicleType.Boat, ride, node, halfWidth: 0.7f, halfLength: 2.2f, beside: new Vector3(-3.8f, 0, 0));
        pier.Children.Add(new Node("Jetty")
        {
            LocalPosition = new Vector3(-3, 0, 0), LocalAngles = new Vector3(0, 90, 0), Components = { new ModelView { Model = jetty } },
        });
        return pier;
    });
}
