namespace Content;

/// <summary>Shows what a reward holds, until anything is pressed.</summary>
public sealed class RewardPreviewPanel : Component
{
    public required ITemplate<TaskRewardItem> taskRewardItemPrefab;
    public required Grid itemsContent;

    /// <summary>Over everything else.</summary>
    public required Button closeButton;

    /// <summary>From the middle of its parent to either side, so that it stays on the screen.</summary>
    public float farthest;

    /// <summary>From the middle of what it explains to its upper edge.</summary>
    public float distance;

    /// <param name="place">above the panel</param>
    public void ShowRewards(Node place, RewardInfoList<PackageRewardInfo> rewards)
    {
        Clear();
        foreach (var entry in rewards.Where(static entry => entry.rewardInfo is not null))
            taskRewardItemPrefab.Create(itemsContent.Node).Setup(entry);
        itemsContent.Columns = Math.Min(rewards.Count, 2);
        Node.IsOn = true;
        itemsContent.Node.Position = place.Position;
        itemsContent.Rect.Y -= itemsContent.Rect.Size.Y / 2 + distance;
        itemsContent.Rect.X = Math.Clamp(itemsContent.Rect.X, -farthest, farthest);
    }

    public void Hide() => Node.IsOn = false;

    protected override void Wake() => closeButton.Clicked += _ => Hide();

    private void Clear()
    {
        foreach (var item in itemsContent.Children.ToArray())
            item.Destroy();
    }
}
