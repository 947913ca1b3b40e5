namespace Content;

public static partial class Foes
{
    /// <summary>The ball of light at its muzzle tells when it will shoot.</summary>
    public static readonly EnemyKind PlasmaTanks = new("PlasmaTank", EnemyUnitType.PlasmaTank)
    {
        Strength = new(Health: 2000, Speed: 0.028f, Sight: 7, Damage: 70, Rate: 0.25f, Steel: 110, Coins: 46),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.2f, NeedsRoom = true,
        Recipe = static kind =>
        {
            var charge = Recruit.Attached(EnemyEffects.Charge);
            var gun = new PlasmaPrechargingBulletController
            {
                bulletPrefab = EnemyShots.Plasma, chargeTime = EnemyEffects.ChargeSeconds, collectTeslaEffect = charge,
            };
            var tank = RollingTank(
                new EnemyPlasmaTank { isNeedStopOnFight = true, trackRotateSpeed = 4, trackRotateFactorOnBodyRotate = 0.9f },
                TankFigures.PlasmaTank, kind.Strength, gun, MuzzleEffects.EnemyPlasma);
            gun.Node.Children.Add(charge.Node);
            return tank;
        },
    };
}
