namespace Content;

public static partial class Foes
{
    public static readonly EnemyKind TeslaTanks = new("TeslaTank", EnemyUnitType.TeslaTank)
    {
        Strength = new(Health: 1800, Speed: 0.028f, Sight: 7, Damage: 30, Rate: 0.5f, Steel: 100, Coins: 42),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.2f, NeedsRoom = true,
        Recipe = static kind =>
            RollingTank(new EnemyTank(), TankFigures.TeslaTank, kind.Strength,
                new TeslaBulletController
                {
                    bulletPrefab = EnemyShots.Tesla, chainsCount = 2, percentOfDamageInChain = 0.5f, checkNextUnitRadius = 3.5f, checkMask = LayerMask.Friends,
                },
                MuzzleEffects.EnemyTesla),
    };
}
