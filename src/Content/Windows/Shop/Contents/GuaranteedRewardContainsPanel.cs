namespace Content;

/// <summary>Also says after how many openings the promised soldier or skill comes.</summary>
public sealed class GuaranteedRewardContainsPanel : ContainsPanel
{
    public const string
        NEW_CHARACTER_AFTER_FORMAT_TEXT_KEY = "newcharactercontainspanel_newcharacter",
        SEPARATED_PACK_NEW_CHARACTER_AFTER_FORMAT_TEXT_KEY = "separatedpackcontainspanel_newcharacter",
        SEPARATED_PACK_NEW_ABILITY_AFTER_FORMAT_TEXT_KEY = "separatedpackcontainspanel_newability",
        ABILITIES_FROM_RANK_TEXT_KEY = "separatedpackcontainspanel_abilitiesfromrank",
        NEW_CHARACTER_HTML_COLOR = "#6ed600",
        NEW_ABILITY_HTML_COLOR = "#ffe600";

    public required Label newCharacterText;

    private PackageObject? packageObject;

    public override void Initialize(IPackageObject<BasePackageObjectInfo> packageObject)
    {
        if (packageObject is not PackageObject shopPackage)
            return;
        Forget();
        this.packageObject = shopPackage;
        shopPackage.OnOpened += PackageObject_OnOpened;
        base.Initialize(shopPackage);
        UpdateText();
    }

    public void UpdateText()
    {
        if (packageObject is not null)
            newCharacterText.Text = Promise(packageObject);
    }

    protected override void Destroyed() => Forget();

    private static string Promise(PackageObject package)
    {
        var count = package.OpensCountForGuaranteedReward;
        if (!AbTestController.IsSeparatedShopPacks)
            return Format(NEW_CHARACTER_AFTER_FORMAT_TEXT_KEY, count);
        if (!package.packageInfo.isTowerPackage)
            return Format(SEPARATED_PACK_NEW_CHARACTER_AFTER_FORMAT_TEXT_KEY, NEW_CHARACTER_HTML_COLOR, count);
        if (RankManager.HasRankForSkills)
            return Format(SEPARATED_PACK_NEW_ABILITY_AFTER_FORMAT_TEXT_KEY, NEW_ABILITY_HTML_COLOR, count);
        var rank = RankManager.GetRankInfo(AbTestController.MinRankForAbilityFromPackage).RankName;
        return Format(ABILITIES_FROM_RANK_TEXT_KEY, NEW_ABILITY_HTML_COLOR, rank);
    }

    private static string Format(string key, params ReadOnlySpan<object?> values) =>
        string.Format(PlexaController.Numbers, PlexaController.GetLocalizedString(key), values);

    private void PackageObject_OnOpened(PackageObject opened) => UpdateText();

    private void Forget() => packageObject?.OnOpened -= PackageObject_OnOpened;
}
