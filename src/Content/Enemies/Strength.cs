namespace Content;

/// <summary>What one kind of enemy can do and leaves behind, before its level makes it tougher.</summary>
/// <param name="Speed">a 50th of its metres a second</param>
/// <param name="Sight">metres</param>
/// <param name="Damage">of one hit</param>
/// <param name="Rate">attacks a second</param>
internal readonly record struct Strength(float Health, float Speed, float Sight, float Damage, float Rate, int Steel, int Coins)
{
    public static readonly Strength
        Soldier = new(100, 0.036f, 6, 5, 1, 15, 5),
        Sniper = new(80, 0.034f, 11, 20, 0.35f, 15, 6),
        Shotgun = new(150, 0.042f, 4, 5, 0.7f, 18, 7),
        Kamikaze = new(90, 0.08f, 5, 60, 0, 15, 5),
        Drone = new(120, 0.048f, 6, 5, 2, 18, 6),
        GrenadeThrower = new(130, 0.032f, 7, 20, 0.3f, 18, 7),
        RocketBomber = new(160, 0.032f, 8, 20, 0.3f, 20, 8),
        Medic = new(200, 0.034f, 6, 5, 1, 22, 9),
        Sapper = new(200, 0.042f, 5, 8, 0.8f, 22, 9),
        ShieldAbilitySoldier = new(250, 0.036f, 6, 5, 1, 25, 10),
        ShieldBearer = new(400, 0.03f, 6, 5, 1, 30, 14),
        Miner = new(300, 0.036f, 6, 6, 1, 28, 12),
        FlameThrower = new(400, 0.032f, 3, 4, 1, 32, 14),
        Motorcycle = new(250, 0.09f, 5, 5, 3, 25, 10),
        Car = new(500, 0.07f, 6, 6, 4, 40, 16),
        SpiderRobot = new(700, 0.052f, 4, 8, 3, 50, 20),
        HarpoonSoldier = new(600, 0.044f, 7, 60, 0.2f, 45, 18),
        Hammer = new(1200, 0.032f, 2, 60, 0.5f, 75, 32),
        PolarBear = new(1300, 0.048f, 2, 25, 0.8f, 80, 34),
        Robot = new(1300, 0.03f, 7, 6, 1.5f, 80, 34),
        Tank = new(1500, 0.028f, 9, 50, 0.3f, 90, 38),
        SpinningRobot = new(1600, 0.03f, 7, 30, 1, 90, 38),
        EarthShaker = new(1800, 0.028f, 5, 15, 0, 100, 42),
        TankShootingAround = new(1800, 0.028f, 6, 30, 0, 100, 42),
        TeslaTank = new(1800, 0.028f, 7, 30, 0.5f, 100, 42),
        PlasmaTank = new(2000, 0.028f, 9, 70, 0.25f, 110, 46),
        TrojanHorse = new(3000, 0.024f, 3, 0, 0, 100, 45),
        BossTank = new(6000, 0.018f, 12, 80, 0, 250, 150),
        Dragon = new(10000, 0.02f, 8, 6, 1, 250, 250);
}
