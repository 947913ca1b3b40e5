namespace Content;

/// <summary>Curves with which things of the interface arrive.</summary>
public static class Springs
{
    /// <summary>Shoots a tenth beyond the goal and settles: windows, cards, badges.</summary>
    public static readonly Curve Overshoot = Curve.Through((0, 0), (0.35f, 0.86f), (0.58f, 1.1f), (0.8f, 0.985f), (1, 1));

    /// <summary>Two quick swings around the goal: buttons that are let go, full bars.</summary>
    public static readonly Curve Swing = Curve.Through((0, 0), (0.12f, 1.1f), (0.26f, 0.94f), (0.4f, 1.03f), (0.6f, 0.99f), (1, 1));
}
