namespace Content;

/// <summary>The maps on which all levels are played.</summary>
public static class Maps
{
    /// <summary>One winding road.</summary>
    public static readonly BattleMap Road = new("Road")
    {
        Lanes = [[new(0, 50), new(0, 38), new(-5, 29), new(5, 18), new(0, 3)]],
        Spots = [new(-1.5f, 12), new(6, 10.5f), new(-2.5f, 21), new(8, 20), new(1, 28), new(-8.5f, 28.5f), new(3.5f, 38)],
    };

    /// <summary>Two roads that meet half-way.</summary>
    public static readonly BattleMap Fork = new("Fork")
    {
        Lanes =
        [
            [new(-9, 48), new(-8, 34), new(0, 22), new(0, 3)],
            [new(9, 48), new(8, 34), new(0, 22), new(0, 3)],
        ],
        Spots = [new(-3.5f, 12.5f), new(3.5f, 15), new(-4, 21.5f), new(-1, 30), new(5, 23), new(-10, 30.5f), new(10.5f, 31)],
    };

    /// <summary>One long road that swings from side to side.</summary>
    public static readonly BattleMap Snake = new("Snake")
    {
        Lanes = [[new(6, 56), new(6, 46), new(-6, 37), new(6, 25), new(-2, 14), new(0, 3)]],
        Spots = [new(-5, 10), new(3.5f, 15), new(0.5f, 23.5f), new(9.5f, 25), new(-3.5f, 29.5f), new(2, 38.5f), new(-9.5f, 38)],
    };

    /// <summary>Two roads that only meet at the base.</summary>
    public static readonly BattleMap Pincer = new("Pincer")
    {
        Lanes =
        [
            [new(-8, 48), new(-8, 19), new(-1.5f, 3)],
            [new(8, 48), new(8, 19), new(1.5f, 3)],
        ],
        Spots = [new(-2, 14), new(3.5f, 18), new(-4.5f, 22), new(4.5f, 26), new(-4.5f, 30), new(4.5f, 34), new(-4.5f, 38)],
    };

    /// <summary>Three roads.</summary>
    public static readonly BattleMap Delta = new("Delta")
    {
        Lanes =
        [
            [new(-11, 46), new(-11, 32), new(-4, 18), new(-1, 3)],
            [new(0, 50), new(0, 32), new(-4, 18), new(-1, 3)],
            [new(10, 46), new(10, 24), new(2, 3)],
        ],
        Spots = [new(2, 13.5f), new(-6.5f, 11.5f), new(4.5f, 19.5f), new(-9.5f, 20.5f), new(6.5f, 26.5f), new(-6, 30.5f), new(3.5f, 34)],
    };

    /// <summary>The same three roads, and the middle one leads to the enemy's door.</summary>
    public static readonly BattleMap Siege = Delta with
    {
        Name = "Siege",
        Lanes =
        [
            [new(-11, 50), .. Delta.Lanes[0][1..]],
            [new(0, 39.2f), .. Delta.Lanes[1][1..]],
            [new(10, 50), .. Delta.Lanes[2][1..]],
        ],
    };

    /// <summary>The same ones again, with all that was left on the right.</summary>
    public static readonly BattleMap
        Bend = Road.Mirrored("Bend"), Adder = Snake.Mirrored("Adder"), Trident = Delta.Mirrored("Trident"), Bastion = Siege.Mirrored("Bastion");
}
