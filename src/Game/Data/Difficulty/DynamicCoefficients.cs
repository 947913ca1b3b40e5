namespace Game;

/// <summary>Enemies by how many levels were lost or won in a row. The last entry also serves longer rows.</summary>
public sealed class DynamicCoefficients
{
    public List<DynamicCoefficient> coefficientsByLevelFail = [];

    /// <summary>Entry 0 holds the place of no win at all and is never used.</summary>
    public List<DynamicCoefficient> coefficientsByLevelVictory = [];
}
