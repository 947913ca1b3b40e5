namespace Game;

public sealed class LevelRemoteInfo : BaseLevelRemoteInfo
{
    /// <summary>Unless empty, it takes the place of the price coefficients of every main build spot.</summary>
    public List<float>? overridenPricesCoefficients;
}
