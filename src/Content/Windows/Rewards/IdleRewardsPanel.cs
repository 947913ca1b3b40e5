namespace Content;

/// <summary>Shows earned rewards as tiles, and lets them fly off when the player takes them.</summary>
public sealed class IdleRewardsPanel : Component
{
    private const string Place = "idle_reward";

    public required ITemplate<UiRewardItem> uiRewardItemPrefab;

    /// <summary>Where the tiles go.</summary>
    public required Node contentRect;

    /// <summary>Seen while there is nothing to show.</summary>
    public required Node emptySign;
    public required AnimateFlyObjectsInfo flyObjectsInfo;

    /// <summary>In the order in which they lie.</summary>
    private readonly List<(UiRewardItem Tile, RewardInfo Reward)> rewards = [];

    /// <summary>One tile for each of which there is at least one. Tiles that are there already only count on.</summary>
    public void Initialize(List<StoreIdleReward> storedRewards)
    {
        var shown = 0;
        foreach (var stored in storedRewards)
        {
            if (stored.rewardInfo is not { minMaxCount.minValue: > 0 and var count } reward)
                continue;
            var tile = shown < rewards.Count ? rewards[shown].Tile : AddTile();
            tile.Initialize(RewardsHandler.GetRewardSprite(reward, false), $"+{Amount.Text(count)}");
            rewards[shown++] = (tile, reward);
        }
        emptySign.IsOn = shown == 0;
    }

    /// <summary>All of it is the player's at once. Calls back when nothing flies any more.</summary>
    public void ApplyAllRewards(Action callback)
    {
        var taken = rewards.ToArray();
        var left = taken.Length;
        rewards.Clear();
        foreach (var (_, reward) in taken)
            RewardsHandler.ApplyReward(reward, Place, AddingType.Prefs);
        foreach (var (tile, reward) in taken)
        {
            flyObjectsInfo.Fly(reward, tile.Image.Node, () => tile.Hide(() =>
            {
                tile.Node.Destroy();
                if (--left == 0)
                    callback();
            }));
        }
        if (taken.Length == 0)
            callback();
    }

    private UiRewardItem AddTile()
    {
        var tile = uiRewardItemPrefab.Create(contentRect);
        rewards.Add((tile, new RewardInfo()));
        tile.Show();
        return tile;
    }
}
