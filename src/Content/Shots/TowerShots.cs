namespace Content;

/// <summary>What towers fire and throw, by the tower's name.</summary>
public static class TowerShots
{
    private const int Ours = Layer.SquadShot;

    public static readonly Template<Bullet>
        MachineGun = new("Shots/TowerBullet", static () => Ammunition.Straight(new Bullet { force = 1400 }, Ours,
            new Tracer { Length = 1.5f, Width = 0.07f, Colour = 0xFFB030 })),

        Watcher = new("Shots/WatcherBullet", static () => Ammunition.Straight(new Bullet { force = 2500, hitEffectPrefab = ShotEffects.CriticalHit }, Ours,
            new Tracer { Length = 6, Width = 0.1f, Colour = 0x9CF0FF, Brightness = 3 })),

        PillBox = new("Shots/PillBoxBullet", static () => Ammunition.Straight(new Bullet { force = 1250 }, Ours,
            new Tracer { Length = 0.9f, Width = 0.1f, Colour = 0xFF8A20 })),

        Drone = new("Shots/DroneBullet", static () => Ammunition.Straight(new Bullet { force = 1500 }, Ours,
            new Tracer { Length = 1.1f, Width = 0.05f, Colour = 0x6CD0FF })),

        Tesla = new("Shots/TeslaBolt", static () => Ammunition.Bolt(Ours, new Lightning { Wildness = 0.35f }));

    public static readonly Template<Grenade>
        GrenadeLauncher = new("Shots/LauncherGrenade", static () => Ammunition.Thrown(
            new Grenade
            {
                isFlyByTime = false, flySpeed = 9, maxAngularVelocity = 14, torqueRandomVector = new(new(-12, -4, -4), new(-7, 4, 4)),
                isNeedExplosivePush = true, explosionForce = 600,
            },
            Ours, 1.8f, ShotModels.Grenade, ShotEffects.ShellSmoke, BlastEffects.ExplosionSmall)),

        /// <summary>Heard before it comes down.</summary>
        Howitzer = new("Shots/HowitzerShell", static () =>
        {
            var shell = Ammunition.Thrown(
                new Grenade { isFlyByTime = false, flySpeed = 10, isNeedFollowRotation = true, isNeedExplosivePush = true, explosionForce = 1500 },
                Ours, 2.8f, ShotModels.Bomb, ShotEffects.ShellSmoke, BlastEffects.ExplosionLarge);
            shell.Components.Add(new Speaker { Sound = TowerSounds.ShellFalls, InWorld = 1, StartsByItself = true });
            return shell;
        }),

        Missile = new("Shots/Missile", static () => Ammunition.Thrown(
            new Grenade { isFlyByTime = false, flySpeed = 10, isNeedFollowRotation = true, isNeedExplosivePush = true, explosionForce = 600 },
            Ours, 1.8f, ShotModels.TowerMissile, ShotEffects.RocketSmoke, BlastEffects.ExplosionSmall));

    public static readonly Template<LaserBullet> Laser = new("Shots/LaserBeam", static () =>
    {
        var beam = new Beam();
        var light = new Node("Light") { Components = { beam } };
        return new Node { Components = { new LaserBullet { activateLaserObject = light, tilingMeshRenderers = { beam } } }, Children = { light } };
    });
}
