namespace Content;

/// <summary>Everybody who can stand on the squad field, each with a touch of his own.</summary>
public static class SoldierKinds
{
    /// <summary>Metres between a robot's hands, and the metres ahead where their shots meet.</summary>
    private const float RobotHands = 0.9f, RobotFocus = 6;

    public static readonly SoldierKind

        /// <summary>The all-rounder.</summary>
        Soldier = new(PlayerUnitType.Soldier)
        {
            Figure = SoldierFigures.Soldier.In, Flash = MuzzleEffects.Rifle, Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Bullet },
            Sight = 8, BulletRange = 11, RushFireRate = 6,
        },

        Sniper = new(PlayerUnitType.Sniper)
        {
            Figure = SoldierFigures.Sniper.In, Flash = MuzzleEffects.Sniper,
            Weapon = static _ => new BulletController { bulletPrefab = SquadShots.SniperBullet },
            Sight = 13, BulletRange = 17, RushFireRate = 2, Scatter = 0, IsStubborn = true,
        },

        Shotgun = new(PlayerUnitType.Shotgun)
        {
            Figure = SoldierFigures.Shotgun.In, Flash = MuzzleEffects.Shotgun,
            Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Pellet, bulletsCount = 5, scatterAngle = 30 },
            Sight = 5.5f, BulletRange = 7.5f, RushFireRate = 3,
        },

        RocketBomber = new(PlayerUnitType.RocketBomber)
        {
            Figure = SoldierFigures.RocketBomber.In, Flash = MuzzleEffects.Rocket,
            Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Rocket },
            Sight = 10, BulletRange = 14, RushFireRate = 1.5f, IsStubborn = true,
        },

        /// <summary>Throws where his target will be.</summary>
        GrenadeBomber = new(PlayerUnitType.GrenadeBomber)
        {
            Figure = SoldierFigures.GrenadeBomber.In, Flash = MuzzleEffects.Grenade,
            Weapon = static _ => new GrenadeController
            {
                grenadePrefab = SquadShots.Grenade, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.45f,
            },
            Sight = 9, RushFireRate = 1.5f,
            Trait = static soldier => (soldier.isFireTowards, soldier.fireTowardsSettings.isPredictedCalculation) = (true, true),
        },

        /// <summary>Slow to turn, and never at rest.</summary>
        MiniGun = new(PlayerUnitType.MiniGun)
        {
            Figure = SoldierFigures.MiniGun.In, Flash = MuzzleEffects.Minigun,
            Weapon = static _ => new BulletController { bulletPrefab = SquadShots.MinigunBullet },
            Sight = 8, BulletRange = 10, RushFireRate = 14, Scatter = 6,
            Trait = static soldier => soldier.bodyRotationSpeed = 8,
        },

        PlasmaGun = new(PlayerUnitType.PlasmaGun)
        {
            Figure = SoldierFigures.PlasmaGun.In, Flash = MuzzleEffects.Plasma, Weapon = static muzzle => Charging(muzzle),
            Sight = 8, BulletRange = 11, RushFireRate = 3,
        },

        BoomerangThrower = new(PlayerUnitType.BoomerangThrower)
        {
            Figure = SoldierFigures.BoomerangThrower.In, Flash = MuzzleEffects.Boomerang,
            Weapon = static muzzle => new BoomerangController { boomerangPrefab = SquadShots.Boomerang, catchTransform = muzzle, fireDelay = 0.1f },
            Unit = static () => new BoomerangThrower
            {
                boomerangByUpgrade = { [1] = SquadShots.Boomerang, [4] = SquadShots.SteelBoomerang, [7] = SquadShots.GoldBoomerang },
            },
            Sight = 7, RushFireRate = 2.4f,
        },

        /// <summary>Fires with one arm after the other.</summary>
        Robot = new(PlayerUnitType.Robot)
        {
            Figure = RobotFigures.Soldier.In, Flash = MuzzleEffects.TwinCannon, Weapon = static muzzle => Arms(muzzle),
            Sight = 9, BulletRange = 12, RushFireRate = 3, IsHeavy = true, RespawnSeconds = 10,
        };

    /// <summary>Of a barrack.</summary>
    public static readonly Template<BasePlayer> Guard = new("Soldiers/Guard", static () => SoldierTemplate.BuildGuard(Soldier, damage: 14));

    internal static readonly SoldierKind[] All = [Soldier, Sniper, Shotgun, RocketBomber, GrenadeBomber, MiniGun, PlasmaGun, BoomerangThrower, Robot];

    internal static SoldierKind Of(PlayerUnitType type) => Array.Find(All, kind => kind.Type == type) ?? Soldier;

    private static PlasmaBulletController Charging(Node muzzle)
    {
        var glow = SoldierEffects.PlasmaGlow.Build();
        muzzle.Children.Add(glow);
        return new PlasmaBulletController
        {
            bulletPrefab = SquadShots.Plasma, collectPlasmaEffect = glow.Need<EffectHandler>(), delayForShowPlasmaEffect = 0.35f,
        };
    }

    private static GunBulletController Arms(Node muzzle)
    {
        var guns = new GunBulletController { bulletPrefab = SquadShots.HeavyBullet, delayBetweenBullets = 0.12f };
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            var place = new Vector3(side * RobotHands / 2, 0, 0);
            var hand = new Node("Hand") { LocalPosition = place, LocalRotation = Turning.Towards(new Vector3(0, 0, RobotFocus) - place) };
            muzzle.Children.Add(hand);
            guns.bulletPoints.Add(hand);
        }
        return guns;
    }
}
