namespace Game;

public static partial class BalanceCheck
{
    /// <summary>Three years in seconds, and far more than anything else that is counted.</summary>
    private const float MostOfAnything = 1e8f;

    /// <summary>Of packages that one key opens.</summary>
    private const int MostPackages = 100;

    private static IEnumerable<string> Numbers()
    {
        foreach (var field in typeof(PlexaGameConfig).GetFields())
        {
            if (field.GetValue(PlexaDefaultConfig.Config) is not (int or float) || field.Name == nameof(PlexaGameConfig.tower_upgrade_available_level))
                continue; // below 0, that never comes
            var number = Convert.ToSingle(field.GetValue(PlexaDefaultConfig.Config));
            if (!(number is >= 0 and <= MostOfAnything))
                yield return $"{field.Name}: it cannot be {number}.";
        }
        if (PlexaDefaultConfig.Config.main_base_hp_multiplayer == 0)
            yield return "main_base_hp_multiplayer: a base without health is lost at once.";
        foreach (var count in AbTestController.AvailableBuyNPackages ?? [])
        {
            if (count is < 1 or > MostPackages)
                yield return $"available_buy_n_packages: one key cannot open {count} packages.";
        }
    }
}
