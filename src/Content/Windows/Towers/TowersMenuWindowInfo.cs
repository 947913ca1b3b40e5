namespace Content;

public sealed class TowersMenuWindowInfo : BaseWindowInfo
{
    /// <summary>In the order of the list.</summary>
    public List<TowerUnitType> units = [];
}
