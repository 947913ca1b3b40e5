namespace Content;

public static partial class Foes
{
    /// <summary>Flies over every trap.</summary>
    public static readonly EnemyKind Drones = new("DroneUnit", EnemyUnitType.DroneUnit)
    {
        Strength = new(Health: 120, Speed: 0.048f, Sight: 6, Damage: 5, Rate: 2, Steel: 18, Coins: 6),
        Recipe = static kind =>
        {
            const float Hover = 2;
            var machine = new Machine(AircraftFigures.EnemyDrone, 0.5f, 0.5f, Hover);
            var turret = machine.SideTurret(AircraftFigures.DroneGun, new Vector3(0, -0.16f, 0.22f));
            var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0, 0.44f),
                new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
            var drone = machine.Lead(new EnemyDrone { ragdoll = machine.FallingBody(0.3f) }, turret, muzzle);
            drone.respawnOffset = 5;
            drone.respawnFlyDuration = 3;
            drone.deathEffectPrefab = BlastEffects.ExplosionSmall;
            var node = Recruit.Enlist(drone, kind.Strength, machine.Model, Layer.Enemy, new CapsuleCollider(0.45f, 2.6f),
                new LoopOfLife { loop = EnemyEffects.Rotors });
            node.Components.Add(new LakeUnitComponent { isCanFlyAboveLake = true });
            return node;
        },
    };
}
