namespace Content;

/// <summary>Everybody who comes in waves. Drivers and giants keep their distance.</summary>
public static class Foes
{
    private const float Wide = 3.5f;

    /// <summary>Nearer, one shield pushes the man before it off the road.</summary>
    private const float BehindShields = 3;

    public static readonly Foe
        Riflemen = new(Enemies.Soldier) { Sides = [0, -0.8f, 0.8f, -0.4f, 0.4f] },
        Snipers = new(Enemies.Sniper),
        Shotgunners = new(Enemies.Shotgun),
        Kamikazes = new(Enemies.Kamikaze),
        Drones = new(Enemies.Drone),
        Grenadiers = new(Enemies.GrenadeThrower),
        Rocketeers = new(Enemies.RocketBomber),
        Medics = new(Enemies.Medic),
        Sappers = new(Enemies.Sapper),
        ShieldedSoldiers = new(Enemies.ShieldAbilitySoldier),
        ShieldBearers = new(Enemies.ShieldBearer, BehindShields),
        Miners = new(Enemies.Miner),
        Flamethrowers = new(Enemies.FlameThrower),
        Harpooners = new(Enemies.HarpoonSoldier),
        Motorcycles = new(Enemies.Motorcycle, Wide),
        Cars = new(Enemies.Car, Wide),
        SpiderRobots = new(Enemies.SpiderRobot, Wide),
        Hammers = new(Enemies.Hammer, Wide),
        PolarBears = new(Enemies.PolarBear, Wide),
        Robots = new(Enemies.Robot, Wide),
        Tanks = new(Enemies.Tank, Wide),
        SpinningRobots = new(Enemies.SpinningRobot, Wide),
        EarthShakers = new(Enemies.EarthShaker, Wide),
        RoundTanks = new(Enemies.TankShootingAround, Wide),
        TeslaTanks = new(Enemies.TeslaTank, Wide),
        PlasmaTanks = new(Enemies.PlasmaTank, Wide),
        TrojanHorses = new(Enemies.TrojanHorse, Wide),
        BossTanks = new(Enemies.BossTank, Wide),
        Dragons = new(Enemies.Dragon, Wide),

        /// <summary>Each lets eight riflemen out over the lane.</summary>
        LandingPlanes = new(Enemies.LandingPlane, 8);
}
