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
        Motorcycles = ThreeAbreast(Enemies.Motorcycle),
        Cars = ThreeAbreast(Enemies.Car),
        SpiderRobots = ThreeAbreast(Enemies.SpiderRobot),
        Hammers = TwoAbreast(Enemies.Hammer),
        PolarBears = TwoAbreast(Enemies.PolarBear),
        Robots = TwoAbreast(Enemies.Robot),
        Tanks = TwoAbreast(Enemies.Tank),
        SpinningRobots = TwoAbreast(Enemies.SpinningRobot),
        EarthShakers = TwoAbreast(Enemies.EarthShaker),
        RoundTanks = TwoAbreast(Enemies.TankShootingAround),
        TeslaTanks = TwoAbreast(Enemies.TeslaTank),
        PlasmaTanks = TwoAbreast(Enemies.PlasmaTank),
        TrojanHorses = TwoAbreast(Enemies.TrojanHorse),
        BossTanks = new(Enemies.BossTank, Wide),
        Dragons = new(Enemies.Dragon, Wide),

        /// <summary>Each lets eight riflemen out over the lane.</summary>
        LandingPlanes = new(Enemies.LandingPlane, 8);

    /// <summary>In single file they would stop inside one another.</summary>
    private static Foe TwoAbreast(ITemplate<BaseUnit> giant) => new(giant, Wide) { Sides = [-1.2f, 1.2f] };

    private static Foe ThreeAbreast(ITemplate<BaseUnit> driver) => new(driver, Wide) { Sides = [0, -1.5f, 1.5f] };
}
