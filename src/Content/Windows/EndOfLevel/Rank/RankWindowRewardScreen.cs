namespace Content;

/// <summary>Names the new rank, and shows what it opens: soldiers, and places on the squad's field.</summary>
public sealed class RankWindowRewardScreen : Component
{
    public List<BaseAnimation> showAnimations = [];
    public Dictionary<RankWindowRewardType, ITemplate<RankWindowRewardItem>> rewardItems = [];
    public required ITemplate<RankRewardScreenTitle> rankRewardScreenTitlePrefab;

    /// <summary>The title lies lower when there is little below it.</summary>
    public required RankTitleSettings titleSettingsForOneReward, titleSettingsForTwoReward;
    public required Node oneRewardPlace;
    public List<Node> twoRewardsPlaces = [], threeRewardsPlaces = [];

    /// <summary>Real seconds.</summary>
    public float delayBetweenShowRewardItems = 0.2f;
    public required CustomButton continueButton;

    private readonly List<RankWindowRewardItem> rankWindowRewardItems = [];
    private RankRewardScreenTitle rankRewardScreenTitle = null!;

    public event Action? OnContinueButtonClicked;

    /// <summary>For the present rank.</summary>
    public void Initialize()
    {
        continueButton.OnClick += ContinueButton_OnClick;
        continueButton.Lock();
        var info = RankManager.GetCurrentRankInfo();
        CreateItems(RankManager.RankLevel);
        var places = PlacesFor(rankWindowRewardItems.Count);
        for (var i = 0; i < places.Count; i++)
            rankWindowRewardItems[i].Node.Position = places[i].Position;
        var heights = info.RankName.Contains("<br>") ? titleSettingsForTwoReward : titleSettingsForOneReward;
        rankRewardScreenTitle = rankRewardScreenTitlePrefab.Create((places.Count > 1 ? titleSettingsForTwoReward : titleSettingsForOneReward).position);
        rankRewardScreenTitle.Initialize(info, CommonObjectsData.GetCurrentRankData(), heights.backgroundHeight, heights.flareMaskHeight);
    }

    public void Show()
    {
        showAnimations.Show();
        continueButton.Unlock();
        continueButton.Show();
        rankRewardScreenTitle.Show();
        for (var i = 0; i < rankWindowRewardItems.Count; i++)
        {
            Tweens.Delay(delayBetweenShowRewardItems * i, rankWindowRewardItems[i], static item => item.Show())
                .SetClock(TweenClock.Real).LinkTo(Node);
        }
    }

    public void Hide()
    {
        showAnimations.Hide();
        continueButton.Hide();
        rankRewardScreenTitle.Hide();
        foreach (var item in rankWindowRewardItems)
            item.Hide();
    }

    private void CreateItems(int rank)
    {
        foreach (var (soldier, neededRank) in AbTestController.LockedCharactersByRank ?? [])
        {
            if (neededRank == rank && UnitCardsStorage.AvailableUnits.Contains(soldier))
                Add(RankWindowRewardType.Character).SetIcon(CommonObjectsData.GetUnitCardData(soldier)?.unitSprite);
        }
        foreach (var place in AbTestController.LockedPlacesSettings ?? [])
        {
            if (place.isUnlockByRank && place.neededRank == rank)
                Add(RankWindowRewardType.FieldPlace);
        }
    }

    private RankWindowRewardItem Add(RankWindowRewardType type)
    {
        var item = rewardItems[type].Create(Node);
        rankWindowRewardItems.Add(item);
        return item;
    }

    /// <summary>There is none for more than three.</summary>
    private List<Node> PlacesFor(int count) => count switch
    {
        1 => [oneRewardPlace],
        2 => twoRewardsPlaces,
        3 => threeRewardsPlaces,
        _ => [],
    };

    private void ContinueButton_OnClick(CustomButton button)
    {
        Hide();
        OnContinueButtonClicked?.Invoke();
    }

    /// <param name="position">the title hangs there</param>
    public sealed record RankTitleSettings(Node position, float backgroundHeight, float flareMaskHeight);
}
