namespace Content;

/// <summary>One thing that a reward may hold, with its amount or chance.</summary>
public sealed class TaskRewardItem : Component
{
    public required Image iconImage;
    public required Label textMesh;

    public void Setup(PackageRewardInfo entry)
    {
        var reward = entry.rewardInfo!;
        var isCurrency = reward.packageRewardType == PackageRewardType.Currency;
        iconImage.Picture = isCurrency
            ? CommonObjectsData.GetCurrencyData(reward.currencyType).mainIcon
            : CommonObjectsData.GetPackageRewardData(reward.packageRewardType)?.icon;
        textMesh.Text = GetText(entry.chance, reward);
    }

    private static string GetText(float chance, RewardInfo reward)
    {
        if (chance < 1 || reward.packageRewardType is PackageRewardType.Character or PackageRewardType.TowerSkill)
            return $"{(int)(chance * 100)}%";
        var (least, most) = (reward.minMaxCount.minValue, reward.minMaxCount.maxValue);
        return least == most ? $"{least}" : $"{least}-{most}";
    }
}
