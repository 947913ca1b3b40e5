namespace Game;

/// <summary>The live balance, each value in the form that the game wants. Some records are read once and kept, because reading them takes long.</summary>
public static partial class AbTestController
{
    static AbTestController() => Caches.AtClear(static () =>
    {
        ResetCachedValues();
        separatedShopPackagesInfos = null;
    });

    private static PlexaGameConfig Config => PlexaDefaultConfig.Config;

    /// <summary>The next reads look at the balance again. Only the separated packages of the shop stay, as the shop holds on to them.</summary>
    public static void ResetCachedValues()
    {
        levelRemoteInfos = null;
        modeRemoteInfos = null;
        damageMultiplayerByHealthFactor = null;
        cardsUpgradesByType = null;
        towerRemoteInfo = null;
        combatPowerRemoteInfo = null;
        tasksRemoteInfo = null;
    }

    /// <summary>A new record where there is none that can be read.</summary>
    private static T Read<T>(string? text) where T : class, new() => ReadOrNone<T>(text) ?? new T();

    private static T? ReadOrNone<T>(string? text) where T : class => QanJson.GetFromJson<T?>(text, null);
}
