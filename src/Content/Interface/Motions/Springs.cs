namespace Content;

/// <summary>Curves with which things of the interface arrive.</summary>
public static class Springs
{
    /// <summary>Shoots a tenth beyond the goal and settles: windows, cards, badges.</summary>
    public static readonly Curve Overshoot = Curve.Through((0, 0), (0.35f, 0.86f), (0.58f, 1.1f), (0.8f, 0.985f), (1, 1));
}
