namespace Content;

public static partial class Foes
{
    /// <summary>Breaks fences, and sprays everybody beside its road.</summary>
    public static readonly EnemyKind Cars = new("Car", EnemyUnitType.Car)
    {
        Strength = new(Health: 500, Speed: 0.07f, Sight: 6, Damage: 6, Rate: 4, Steel: 40, Coins: 16),
        Gap = Wide, Sides = ThreeAbreast, Lightness = 0.6f,
        Recipe = static kind =>
        {
            var machine = new Machine(CarFigures.Enemy, 1.8f, 1.2f);
            machine.Tracks(0.64f, -0.84f, 0.24f);
            var turret = machine.SideTurret(CarFigures.Gun, new Vector3(0, 1.5f, -0.45f));
            var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0.09f, 1.02f),
                new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
            var car = machine.Lead(new EnemyMachine
            {
                soldierDieForce = new Vector3(0, 220, 40), canBreakObjectsOnCollision = true,
                vehicleSoldier = machine.Seat(new ArmedPerson(Riflemen.Figure), CarFigures.Driver, HumanMoves.Driving),
                forwardWheels =
                [
                    machine.SteeredWheel(CarFigures.FrontLeft, new Vector3(-0.64f, 0.37f, 0.86f)),
                    machine.SteeredWheel(CarFigures.FrontRight, new Vector3(0.64f, 0.37f, 0.86f)),
                ],
                maxWheelAngle = 25, bodyAngleToMaxWheelRotation = 30, wheelRotationSpeed = 6,
            }, turret, muzzle);
            return Recruit.Enlist(car, kind.Strength, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(1.1f, 2.2f),
                new LoopOfLife { loop = EnemyEffects.Engine }, new BurntWreck()).Wrecked(1.4f, 2.6f);
        },
    };
}
