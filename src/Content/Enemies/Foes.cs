namespace Content;

/// <summary>Everybody who marches on the player's base. Each has a file of his own, and asks for another answer.</summary>
public static partial class Foes
{
    /// <summary>Seconds between drivers or giants.</summary>
    private const float Wide = 3.5f;

    /// <summary>Each lets eight riflemen out over the lane.</summary>
    public static readonly Foe LandingPlanes = new Carrier(Enemies.LandingPlane, crew: 8) { Gap = 8 };

    /// <summary>In single file they would stop inside one another.</summary>
    private static float[] TwoAbreast => [-1.2f, 1.2f];

    private static float[] ThreeAbreast => [0, -1.5f, 1.5f];
}
