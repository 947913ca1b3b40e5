namespace Content;

/// <summary>One reward after the other rises out of the package.</summary>
public sealed partial class OpenPackageWindow
{
    /// <summary>The next reward comes into view: the first is 0.</summary>
    public event Action<PackageRewardUiItem, int>? OnRewardShowed;

    public Dictionary<PackageRewardType, ITemplate<PackageRewardUiItem>> rewardUiItemsPrefabs = [];

    /// <summary>They lie on it.</summary>
    public required Node rewardItemsParent;
    public required Node rewardItemShowStartTransform, rewardItemShowEndTransform;
    public TweenAnimationInfo moveUpRewardItemAnimationInfo = new();
    public float showItemTargetScale = 1.5f;
    public required RewardNamePanel rewardNamePanel;

    /// <summary>A puff where the reward comes to rest.</summary>
    public ITemplate<EffectHandler>? showRewardParticlePrefab;

    /// <summary>In the order in which they are shown.</summary>
    private readonly List<PackageRewardUiItem> packageRewardUiItems = [];

    private Tween moveRewardItemUpTween;
    private int currentRewardIndex;
    private bool isShowingItem;

    private void CreateItems()
    {
        foreach (var (type, amount) in windowInfo.addedCurrencyValues)
            CreateItem(PackageRewardType.Currency, amount, type);
        foreach (var (type, amount) in windowInfo.characterUpgradeCards)
            CreateItem(PackageRewardType.CharacterUpgrade, amount, type);
        foreach (var (type, amount) in windowInfo.towerUpgradeCards)
            CreateItem(PackageRewardType.TowerUpgrade, amount, type);
        foreach (var skill in windowInfo.towerSkills)
            CreateItem(PackageRewardType.TowerSkill, 1, skill);
        foreach (var type in windowInfo.openedUnits)
            CreateItem(PackageRewardType.Character, 0, type);
    }

    private void CreateItem(PackageRewardType kind, int amount, object key)
    {
        var item = rewardUiItemsPrefabs[kind].Create(rewardItemsParent);
        item.Node.IsOn = false;
        item.Node.Position = rewardItemShowStartTransform.Position;
        item.Initialize(amount, key);
        packageRewardUiItems.Add(item);
        if (windowInfo.availableRewardTypesForBoost.Contains(kind))
            packageRewardItemsForBoost.Add(item);
    }

    private void TryShowRewardItem()
    {
        if (isShowingItem)
        {
            CompleteItem();
            return;
        }
        if (currentRewardIndex > 0)
            packageRewardUiItems[currentRewardIndex - 1].Node.IsOn = false;
        if (currentRewardIndex < packageRewardUiItems.Count)
            ShowItem(packageRewardUiItems[currentRewardIndex]);
        else
            ShowAllRewards();
    }

    private void ShowItem(PackageRewardUiItem item)
    {
        isShowingItem = true;
        item.Node.IsOn = true;
        if (item is PackageRewardUiItemCharacter or PackageRewardUiItemTowerSkill)
            HoldStage();
        rewardNamePanel.Hide(isImmediately: true);
        if (item.NameSettings.needShowRewardName)
        {
            rewardNamePanel.Fill(item);
            rewardNamePanel.Show();
        }
        item.ShowLongAnimation(showItemTargetScale, ItemShowed);
        moveRewardItemUpTween = Move(item.Node, rewardItemShowEndTransform, moveUpRewardItemAnimationInfo)
            .OnDone(this, static window => window.PuffAt(window.rewardItemShowEndTransform.Position));
        OnRewardShowed?.Invoke(item, currentRewardIndex);
    }

    private void ItemShowed()
    {
        isShowingItem = false;
        currentRewardIndex++;
        HapticsManager.Haptic(HapticType.Selection);
    }

    /// <summary>Brings the reward that is on its way to where it goes.</summary>
    private void CompleteItem()
    {
        if (!isShowingItem)
            return;
        if (moveRewardItemUpTween.IsPlaying)
            moveRewardItemUpTween.Complete(TweenCalls.All);
        var item = packageRewardUiItems[currentRewardIndex];
        if (item.NameSettings.needShowRewardName)
            rewardNamePanel.Show(isImmediately: true);
        item.CompleteShowTween();
    }

    private void HoldStage()
    {
        TouchManager.DisableInput(this);
        Tweens.Delay(DELAY_FOR_DISABLE_TOUCH_ON_CHARACTER_OPENING, this, static window => TouchManager.EnableInput(window))
            .SetClock(TweenClock.Real).LinkTo(Node);
    }

    private void PuffAt(Vector3 place)
    {
        if (showRewardParticlePrefab?.Create(rewardItemsParent) is not { } puff)
            return;
        puff.Node.Position = place;
        puff.PlayEffect();
    }
}
