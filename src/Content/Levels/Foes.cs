namespace Content;

/// <summary>Everybody who comes in waves. Drivers and giants keep their distance.</summary>
public static class Foes
{
    private const float Wide = 3.5f;

    public static readonly Foe
        Riflemen = new("Soldier") { Sides = [0, -0.8f, 0.8f, -0.4f, 0.4f] },
        Snipers = new("Sniper"),
        Shotgunners = new("Shotgun"),
        Kamikazes = new("Kamikaze"),
        Drones = new("DroneUnit"),
        Grenadiers = new("GrenadeThrower"),
        Rocketeers = new("RocketBomber"),
        Medics = new("Medic"),
        Sappers = new("Sapper"),
        ShieldedSoldiers = new("ShieldAbilitySoldier"),
        ShieldBearers = new("ShieldBearer"),
        Miners = new("Miner"),
        Flamethrowers = new("FlameThrower"),
        Harpooners = new("HarpoonSoldier"),
        Motorcycles = new("Motorcycle", Wide),
        Cars = new("Car", Wide),
        SpiderRobots = new("SpiderRobot", Wide),
        Hammers = new("Hammer", Wide),
        PolarBears = new("PolarBear", Wide),
        Robots = new("Robot", Wide),
        Tanks = new("Tank", Wide),
        SpinningRobots = new("SpinningRobot", Wide),
        EarthShakers = new("EarthShaker", Wide),
        RoundTanks = new("TankShootingAround", Wide),
        TeslaTanks = new("TeslaTank", Wide),
        PlasmaTanks = new("PlasmaTank", Wide),
        TrojanHorses = new("TrojanHorse", Wide),
        BossTanks = new("BossTank", Wide),
        Dragons = new("Dragon", Wide);
}
