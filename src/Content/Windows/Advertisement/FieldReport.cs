namespace Content;

/// <summary>One thing of the game, and the key of what is worth knowing about it.</summary>
/// <param name="Tower">about which only those read who have met it</param>
internal sealed record FieldReport(IPicture Picture, string TextKey, TowerUnitType Tower)
{
    public bool IsOfUse => Tower == TowerUnitType.None || TowersInfoManager.IsTowerUnitOpened(Tower, out _);
}
