using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Sets the ground on fire where the squad stands: leave it at once, and don't come back too soon.</summary>
    public static readonly EnemyKind Firebugs = new("Firebug", EnemyUnitType.GrenadeThrower)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Molotov, Hat = Hats.Headband(0x2A2228, Orange, hasComb: true), Pack = Packs.Basket(0x4F7A45), Gear = Packs.Bandolier(),
            Shirt = RedDark, Trousers = Mud, IsAngry = true, HasBareArms = true, Gait = Gait.March,
        },
        Strength = new(Health: 140, Speed: 0.034f, Sight: 7, Damage: 6, Rate: 0.2f, Steel: 20, Coins: 8),
        Recipe = static kind => Recruit.OnFoot(
            new Enemy { isNeedStopOnFight = true, useFirstShotDelay = true, firstShotDelay = 0.4f }, kind, // he falls soon, and his fire must not
            new MolotovController
            {
                grenadePrefab = EnemyShots.Molotov, yControlPointsOffset = 0.45f, delayToThrow = 0.25f,
                duration = 3, delayBetweenHits = 0.5f, poisonsCount = 1, timeBetweenPoisonFlame = 0.5f,
            },
            MuzzleEffects.EnemyThrow),
    };
}
