namespace Game;

/// <summary>A group that leaves a plane together.</summary>
public sealed class LandingGenerationInfo
{
    /// <summary>Where on the way, as a share of its points.</summary>
    public required MinMaxValue minMaxPathFactor;

    /// <summary>Each of them is one of these.</summary>
    public required List<ITemplate<BaseUnit>> landingUnits;
    public required int unitsCount;
}
