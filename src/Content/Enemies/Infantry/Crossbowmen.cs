using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>His arrows fly over everybody who stands before him, and come down where you are: keep moving.</summary>
    public static readonly EnemyKind Crossbowmen = new("Crossbow", EnemyUnitType.Sniper)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Crossbow(RedDark), Hat = Hats.Kettle(Steel, Red), Pack = Packs.Cape(RedDark), Gear = Packs.Sash(Gold), Shirt = Red,
            Trousers = Iron, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 140, Speed: 0.034f, Sight: 8, Damage: 16, Rate: 0.5f, Steel: 18, Coins: 7),
        Recipe = static kind => Recruit.OnFoot(
            new Enemy { isNeedStopOnFight = true, useFirstShotDelay = true, firstShotDelay = 0.6f }, kind,
            new ArrowController { arrowPrefab = EnemyShots.Arrow, controlPointYOffset = 0.22f }, MuzzleEffects.EnemyThrow),
    };
}
