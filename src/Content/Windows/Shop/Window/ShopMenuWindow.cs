using Content.MetaTutorial;

namespace Content;

/// <summary>All packages of the shop in one column.</summary>
public sealed class ShopMenuWindow : BaseWindow
{
    /// <summary>Beyond these positions of the scroll view, towards a package, there is nothing more to scroll.</summary>
    private const float LOWER_BOUND_FOR_SCROLL_ON_CARD_CLICK = 0.02f, UPPER_BOUND_FOR_SCROLL_ON_CARD_CLICK = 0.98f;

    private const float SCROLL_TARGET_POSITION = 0.5f;

    /// <summary>The package, how many of it, and whether one of its openings for an advertisement is to be used.</summary>
    public event Action<PackageType, int, bool>? OnBuyPackageClicked;

    /// <summary>For a shop that does not part squad and towers.</summary>
    public required ITemplate<ShopWindowPacksPanel> packagesPanelPrefab;
    public required ITemplate<ShopWindowPacksPanel> soldierPacksPanelPrefab, towersPacksPanelPrefab, specialPacksPanelPrefab;
    public required ITemplate<DailyRewardPanel> dailyRewardPanelPrefab;
    public required AnimateFlyObjectsInfo dailyRewardFlight;
    public required Node packageLayoutGroup;
    public required Scroll scrollRect;

    /// <summary>Real seconds.</summary>
    public float delayBetweenShowPackages = 0.3f;
    public Curve scrollOnCardSelectedCurve = Curve.Line();

    public List<PackageUiPanel> Panels { get; } = [];

    public DailyRewardPanel? DailyRewardPanel { get; private set; }

    /// <summary>The shop would show the package now.</summary>
    public static bool IsShown(PackageObject package) => package.packageInfo.isVisibleInShop
        && !(AbTestController.IsSeparatedShopPacks && package.packageInfo.isTowerPackage && !TowersInfoManager.AreUpgradesOpen);

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not ShopMenuWindowInfo info)
            return;
        var packages = info.packageObjectInfos.FindAll(IsShown);
        if (AbTestController.IsSeparatedShopPacks)
        {
            AddGroup(soldierPacksPanelPrefab, packages.FindAll(static package => package.packageInfo is { isTowerPackage: false, isSpecial: false }));
            AddGroup(towersPacksPanelPrefab, packages.FindAll(static package => package.packageInfo is { isTowerPackage: true, isSpecial: false }));
            AddDailyRewards();
            AddGroup(specialPacksPanelPrefab, packages.FindAll(static package => package.packageInfo.isSpecial));
        }
        else
        {
            AddGroup(packagesPanelPrefab, packages);
            AddDailyRewards();
        }
        for (var i = 0; i < Panels.Count; i++)
            Tweens.Delay(i * delayBetweenShowPackages, Panels[i], static panel => panel.Show()).SetClock(TweenClock.Real).LinkTo(Node);
        RewardTicketUser.Instance.ShowRewardTicketBar();
        RewardTicketUser.Instance.IsNeedForceShowTicketBar = true;
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        HideAnimations.AddRange(Panels.SelectMany(static panel => panel.ShowHideAnimations));
        RewardTicketUser.Instance.IsNeedForceShowTicketBar = false;
        base.Hide(onComplete, isNeedDestroy);
    }

    /// <summary>Null for a package that is not shown.</summary>
    public CustomButton? GetBuyButtonTransform(PackageType type) => Panels.Find(panel => panel.ConnectedPackageType == type)?.BuyButton;

    /// <summary>The special package has been paid for, and rests.</summary>
    public void TryResetSpecialButtonTimer() => Panels.Find(static panel => panel.IsSpecial)?.ResetButtonTimer();

    /// <summary>Right only from the top of the column.</summary>
    /// <param name="scrollSpeed">Units a second.</param>
    public void ScrollToPackage(Rect target, float scrollSpeed, Action? callback)
    {
        var start = scrollRect.Content.Y;
        var end = -2 * scrollRect.Node.ToLocalPoint(target.Node.Position).Y;
        var tween = default(Tween);
        tween = Tweens.Value(0, SCROLL_TARGET_POSITION, MathF.Abs(end - start) / scrollSpeed, MoveTo)
            .SetEase(scrollOnCardSelectedCurve).OnDone(() => callback?.Invoke()).LinkTo(Node);

        void MoveTo(float share)
        {
            var isAtEnd = start < end ? scrollRect.Position <= LOWER_BOUND_FOR_SCROLL_ON_CARD_CLICK
                : scrollRect.Position >= UPPER_BOUND_FOR_SCROLL_ON_CARD_CLICK;
            if (!isAtEnd)
            {
                scrollRect.Content.Y = float.Lerp(start, end, share);
                return;
            }
            tween.Kill();
            callback?.Invoke();
        }
    }

    /// <summary>They come first while there is something for nothing, unless somebody shows the player round.</summary>
    private void AddDailyRewards()
    {
        DailyRewardPanel = dailyRewardPanelPrefab.Create(packageLayoutGroup);
        DailyRewardPanel.Show(dailyRewardFlight);
        if (MetaTutorialController.IsFreeTutorialStage && DailyRewards.IsAnyFree)
            DailyRewardPanel.Node.Order = 0;
    }

    private void AddGroup(ITemplate<ShopWindowPacksPanel> template, List<PackageObject> packages)
    {
        if (packages.Count == 0)
            return;
        var group = template.Create(packageLayoutGroup);
        group.Initialize(packages);
        group.Show();
        foreach (var panel in group.Panels)
        {
            Panels.Add(panel);
            panel.OnBuyClicked += (type, count, isByLimitedAds) => OnBuyPackageClicked?.Invoke(type, count, isByLimitedAds);
        }
    }
}
