namespace Content;

public static partial class Foes
{
    public static readonly EnemyKind PlasmaTanks = new("PlasmaTank", EnemyUnitType.PlasmaTank)
    {
        Strength = new(Health: 2000, Speed: 0.028f, Sight: 9, Damage: 70, Rate: 0.25f, Steel: 110, Coins: 46),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.2f,
        Recipe = static kind =>
            RollingTank(
                new EnemyPlasmaTank { isNeedStopOnFight = true, trackRotateSpeed = 4, trackRotateFactorOnBodyRotate = 0.9f },
                TankFigures.PlasmaTank, kind.Strength, new BulletController { bulletPrefab = EnemyShots.Plasma }, MuzzleEffects.EnemyPlasma),
    };
}
