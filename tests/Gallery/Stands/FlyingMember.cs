/*
 * Puts together a drone that can fight, as a tree of nodes. Build makes the parts from the inside
 * out, turret, muzzle, propellers and sight, because the unit that steers them wants references to
 * them all; only then does it hang them under one root.
 */
namespace Gallery;

/// <summary>A member of the squad that flies: a drone whose gun looks up and down.</summary>
internal sealed class FlyingMember : Chassis
{
    private const float Height = 1.8f;

    private static readonly Vector3 gunAt = new(0, -0.16f, 0.22f);

    /// <summary>
    /// Private, so that Build is the only way to get one, and what it returns is the finished node,
    /// not this object.
    /// </summary>
    private FlyingMember() : base(AircraftFigures.Drone, 0.5f, 0.35f, HealthBars.Squad, Height) { }

    public static Node Build()
    {
        var drone = new FlyingMember();
        var turret = drone.SideTurret(AircraftFigures.DroneGun, gunAt);
        var weapon = new BulletController { bulletPrefab = TowerKinds.DroneBullet, isNeedHaptic = false };
        // Hangs on the turret's first child rather than on the body, to go along with its
        // movements.
        var muzzle = Muzzle(turret.Children[0], new Vector3(0, 0, 0.44f), weapon, MuzzleEffects.DroneGun);
        var propellers = new Node("Propellers");
        drone.Body.Children.Add(propellers);
        // One and the same object goes to the unit and into the Sight node below, whose trigger
        // reaches 12, less than the bullets' 16.
        var sight = new PlayerActivator();
        var unit = new DroneFollowUnit
        {
            model = drone.Model, glowComponent = drone.Glow, unitDataBehaviour = drone.Data, rotationTransform = turret,
            bulletController = weapon, weapon = muzzle.Get<Gun>(), playerActivator = sight,
            healthSettings = new HealthSettings { healthPoints = 200, canHeal = false, respawnTime = 3 }, canShowDamageNotifications = true,
            fireRate = 3, bulletDamage = 12, bulletRange = 16, rotationSpeed = 12, bodyRotationSpeed = 14,
            dronePropeller = new DronePropeller(propellers), propellerRotationSpeed = 1440,
        };
        return new Node
        {
            Layer = Layer.Squad, Components = { new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, Height), unit, new Ready(unit) },
            Children =
            {
                drone.Model, new Node("Sight") { Layer = Layer.SquadSight, Components = { new SphereCollider(12) { IsTrigger = true }, sight } },
            },
        };
    }
}
