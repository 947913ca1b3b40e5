namespace Game;

/// <summary>Who a thing is on the battlefield. The table of who meets whom is content; no code asks for sides.</summary>
public static class Layer
{
    public const int
        Default = 0, Ground = 1, Obstacle = 2, Rail = 3, Scenery = 4, Lead = 5, Squad = 6, Vehicle = 7, Defence = 8,
        Enemy = 9, EnemyVehicle = 10, BulletCollision = 11, Pickup = 12, Debris = 13, SquadShot = 14, EnemyShot = 15,
        SquadSight = 16, EnemySight = 17, LeadZone = 18, SquadZone = 19, EnemyZone = 20, UnitZone = 21, PathZone = 22, Water = 23,
        MenuPlace = 24, MenuUnit = 25, Stage = 26;

    /// <summary>Prices, stars and arrows over the battlefield. Meets nobody.</summary>
    public const int Sign = 27;

    /// <summary>Stops whoever walks, and falls when anybody drives into it.</summary>
    public const int Fence = 28;

    /// <summary>Stops the squad and its vehicles. Everybody shoots over it, and no enemy minds it.</summary>
    public const int Wreck = 29;

    /// <summary>Stops the squad's soldiers, but not whom they follow.</summary>
    public const int Chasm = 30;

    /// <summary>The player's base. Whoever comes for it is not held at its corners, as he would be at a tower.</summary>
    public const int Home = 31;
}
