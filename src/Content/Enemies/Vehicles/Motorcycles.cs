namespace Content;

public static partial class Foes
{
    /// <summary>Past you before you have turned round.</summary>
    public static readonly EnemyKind Motorcycles = new("Motorcycle", EnemyUnitType.Motorcycle)
    {
        Strength = new(Health: 250, Speed: 0.09f, Sight: 5, Damage: 5, Rate: 3, Steel: 25, Coins: 10),
        Gap = Wide, Sides = ThreeAbreast,
        Recipe = static kind =>
        {
            var machine = new Machine(BikeFigures.Motorcycle, 1.6f, 0.6f);
            machine.Track(0, -0.6f, 0.16f);
            var driver = new ArmedPerson(Riflemen.Figure);
            var gunner = new ArmedPerson(Riflemen.Figure);
            var muzzle = Chassis.Arm(gunner.Muzzle, new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
            var bike = machine.Lead(new EnemyMotorcycle
            {
                soldierDieForce = new Vector3(0, 160, 120),
                vehicleSoldier = machine.Seat(driver, BikeFigures.Driver, HumanMoves.Steering),
                additionalRagdolls = { machine.Seat(gunner, BikeFigures.Gunner, HumanMoves.Sitting(Riflemen.Figure)) },
                forwardWheels = [machine.SteeredWheel(BikeFigures.Fork, new Vector3(0, 0.95f, 0.56f))],
                maxWheelAngle = 25, bodyAngleToMaxWheelRotation = 30, wheelRotationSpeed = 6, canBreakObjectsOnCollision = true,
            }, gunner.Spine, muzzle);
            bike.ragdoll = machine.FallingBody(0.35f);
            return Recruit.Enlist(bike, kind.Strength, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(0.6f, 1.7f),
                new LoopOfLife { loop = EnemyEffects.Bike });
        },
    };
}
