namespace Game;

/// <summary>How hard the base is hit, by the share of its health that is gone.</summary>
public sealed class DamageMultiplayerByHealthFactor
{
    public Curve multiplierCurveByHealthFactor = Curve.Line(1, 1);
}
