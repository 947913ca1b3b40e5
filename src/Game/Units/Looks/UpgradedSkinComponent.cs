namespace Game;

/// <summary>How something looks at each of its levels.</summary>
public sealed class UpgradedSkinComponent : Component
{
    /// <summary>From this level on, until the next entry.</summary>
    public SortedList<int, SkinsList> skinsByUpgradeInfo = [];
    public SkinsList defaultSkin = new();
    public EffectGenerationInfo? upgradeEffectGenerationInfo;

    private int currentUpgradeLevelForSkin = -1;

    /// <summary>Under the second balance a tower has two levels: its first look and its last.</summary>
    public SortedList<int, SkinsList> SkinsByUpgradeInfo =>
        field ??= AbTestController.IsNewLevelsSettings && skinsByUpgradeInfo.Count > 0 && Get<BaseTower>() is not null
        ? new SortedList<int, SkinsList>
        {
            [skinsByUpgradeInfo.GetKeyAtIndex(0)] = skinsByUpgradeInfo.GetValueAtIndex(0),
            [skinsByUpgradeInfo.GetKeyAtIndex(0) + 1] = skinsByUpgradeInfo.GetValueAtIndex(skinsByUpgradeInfo.Count - 1),
        }
        : skinsByUpgradeInfo;

    /// <summary>A level below the first entry changes nothing, nor does one that looks the same.</summary>
    public void UpgradeApplied(int upgradeLevel, bool isWithEffect)
    {
        var skins = SkinsByUpgradeInfo;
        var last = skins.Count - 1;
        while (last >= 0 && skins.GetKeyAtIndex(last) > upgradeLevel)
            last--;
        if (last < 0 || skins.GetKeyAtIndex(last) == currentUpgradeLevelForSkin)
            return;
        skins.GetValueAtIndex(last).Apply();
        currentUpgradeLevelForSkin = skins.GetKeyAtIndex(last);
        if (isWithEffect)
            PlayUpgradeEffect();
    }

    public void SetDefaultSkin()
    {
        defaultSkin.Apply();
        currentUpgradeLevelForSkin = 0;
    }

    public void PlayUpgradeEffect() => upgradeEffectGenerationInfo?.CreateAndPlayEffect();
}
