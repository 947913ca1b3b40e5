namespace Content;

/// <summary>
/// Parts of the game that wait for their screens. All their tables are complete: turn a line to true when its screen stands, and they ship.
/// </summary>
internal static class OpenParts
{
    public static readonly bool
        Tutorials = true,
        Shop = true,
        Squad = true,
        LevelRow = true,
        TowersMenu = true,
        WaveRewards = true,
        IdleEarnings = true,
        Tasks = true;
}
