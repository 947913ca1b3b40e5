namespace Content;

/// <summary>Everybody who can stand on the squad field, each with a touch of his own.</summary>
public static class SoldierKinds
{
    public static readonly SoldierKind

        /// <summary>The all-rounder.</summary>
        Soldier = new(PlayerUnitType.Soldier) { Figure = SoldierFigures.Soldier.In, Flash = MuzzleEffects.Rifle, SightRadius = 8, BulletRange = 11 },

        Sniper = new(PlayerUnitType.Sniper)
        {
            Figure = SoldierFigures.Sniper.In, Flash = MuzzleEffects.Sniper, SightRadius = 13, BulletRange = 17, IsStubborn = true,
        },

        Shotgun = new(PlayerUnitType.Shotgun) { Figure = SoldierFigures.Shotgun.In, Flash = MuzzleEffects.Shotgun, SightRadius = 5.5f, BulletRange = 7.5f },

        RocketBomber = new(PlayerUnitType.RocketBomber)
        {
            Figure = SoldierFigures.RocketBomber.In, Flash = MuzzleEffects.Rocket, SightRadius = 10, BulletRange = 14, IsStubborn = true,
        },

        GrenadeBomber = new(PlayerUnitType.GrenadeBomber) { Figure = SoldierFigures.GrenadeBomber.In, Flash = MuzzleEffects.Grenade, SightRadius = 9 },

        MiniGun = new(PlayerUnitType.MiniGun)
        {
            Figure = SoldierFigures.MiniGun.In, Flash = MuzzleEffects.Minigun, SightRadius = 8, BulletRange = 10, RushFireRate = 14,
        },

        PlasmaGun = new(PlayerUnitType.PlasmaGun) { Figure = SoldierFigures.PlasmaGun.In, Flash = MuzzleEffects.Plasma, SightRadius = 8, BulletRange = 11 },

        BoomerangThrower = new(PlayerUnitType.BoomerangThrower)
        {
            Figure = SoldierFigures.BoomerangThrower.In, Flash = MuzzleEffects.Grenade, SightRadius = 7,
        },

        Robot = new(PlayerUnitType.Robot)
        {
            Figure = static _ => RobotFigures.Soldier, Flash = MuzzleEffects.TwinCannon, SightRadius = 9, BulletRange = 12, RespawnSeconds = 10,
        };

    internal static readonly SoldierKind[] All = [Soldier, Sniper, Shotgun, RocketBomber, GrenadeBomber, MiniGun, PlasmaGun, BoomerangThrower, Robot];
}
