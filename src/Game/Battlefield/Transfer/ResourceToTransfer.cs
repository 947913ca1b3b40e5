namespace Game;

/// <summary>A currency that a place takes, and the pieces in which it comes.</summary>
public sealed class ResourceToTransfer
{
    public ITemplate<FlyingPiece>? resourcePrefab;
    public CurrencyType resourceType;

    /// <summary>Factor of a piece's worth: pieces grow while somebody pays.</summary>
    public Curve coefficientCurve = Curve.Line(1, 3);

    /// <summary>Seconds of paying until the end of the curve.</summary>
    public float maxCoefficientDuration = 1;

    /// <summary>How far on the curve the present payment is.</summary>
    public float currentStackAmountCoefficientFactor;
}
