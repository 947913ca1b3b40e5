namespace Content;

/// <summary>What is seen and heard when a weapon fires: each has its own voice. A muzzle's node looks along the barrel.</summary>
public static class MuzzleEffects
{
    /// <summary>The squad's.</summary>
    public static readonly Template<EffectHandler>
        Rifle = Of("Rifle", ShotEffects.Muzzle, GunSounds.Rifle),
        Sniper = Of("Sniper", ShotEffects.MuzzleLarge, GunSounds.Sniper),
        Shotgun = Of("Shotgun", ShotEffects.MuzzleLarge, GunSounds.Shotgun),
        Rocket = Of("Rocket", ShotEffects.MuzzleLarge, GunSounds.Rocket),
        Grenade = Of("Grenade", ShotEffects.Toss, GunSounds.Grenade),
        Boomerang = Of("Boomerang", ShotEffects.Toss, GunSounds.Boomerang),
        Minigun = Of("Minigun", ShotEffects.Muzzle, GunSounds.Minigun),
        Plasma = Of("Plasma", ShotEffects.MuzzlePlasma, GunSounds.Plasma),

        /// <summary>Of both arms. Each flashes by itself.</summary>
        TwinCannon = Of("TwinCannon", ShotEffects.Toss, GunSounds.TwinCannon);

    public static readonly Template<EffectHandler>
        MachineGun = Of("MachineGun", ShotEffects.Muzzle, TowerSounds.MachineGun),
        GoldenMachineGun = Of("GoldenMachineGun", ShotEffects.MuzzleLarge, TowerSounds.MachineGun),
        Watcher = Of("Watcher", ShotEffects.MuzzleLarge, TowerSounds.Watcher),
        GrenadeLauncher = Of("GrenadeLauncher", ShotEffects.MuzzleLarge, TowerSounds.GrenadeLauncher),
        PillBox = Of("PillBox", ShotEffects.Muzzle, TowerSounds.PillBox),
        GoldenPillBox = Of("GoldenPillBox", ShotEffects.MuzzleLarge, TowerSounds.PillBox),
        Howitzer = Of("Howitzer", ShotEffects.MuzzleLarge, TowerSounds.Howitzer),
        Tesla = Of("Tesla", ShotEffects.MuzzleTesla, TowerSounds.Tesla),
        DroneGun = Of("DroneGun", ShotEffects.Muzzle, TowerSounds.DroneGun),
        Missile = Of("Missile", ShotEffects.MuzzleLarge, TowerSounds.Missile),
        Laser = Of("Laser", ShotEffects.MuzzleLaser, TowerSounds.Laser);

    public static readonly Template<EffectHandler>
        EnemyRifle = Of("EnemyRifle", ShotEffects.Muzzle, EnemyGunSounds.Rifle),
        EnemySniper = Of("EnemySniper", ShotEffects.MuzzleLarge, EnemyGunSounds.Sniper),
        EnemyShotgun = Of("EnemyShotgun", ShotEffects.MuzzleLarge, EnemyGunSounds.Shotgun),
        EnemyRattle = Of("EnemyRattle", ShotEffects.Muzzle, EnemyGunSounds.Rattle),
        EnemyThrow = Of("EnemyThrow", ShotEffects.Toss, EnemyGunSounds.Throw),
        EnemyHarpoon = Of("EnemyHarpoon", ShotEffects.Muzzle, EnemyGunSounds.Harpoon),
        EnemyRocket = Of("EnemyRocket", ShotEffects.MuzzleLarge, EnemyGunSounds.Rocket),
        EnemyCannon = Of("EnemyCannon", ShotEffects.MuzzleLarge, EnemyGunSounds.Cannon),
        EnemyVolley = Of("EnemyVolley", ShotEffects.MuzzleLarge, EnemyGunSounds.Volley),
        EnemyTesla = Of("EnemyTesla", ShotEffects.MuzzleTesla, EnemyGunSounds.Tesla),
        EnemyPlasma = Of("EnemyPlasma", ShotEffects.MuzzlePlasma, EnemyGunSounds.Plasma);

    private static Template<EffectHandler> Of(string weapon, Template<EffectHandler> flash, Sound sound) =>
        flash.With(sound, $"Effects/Muzzles/{weapon}").Often();
}
