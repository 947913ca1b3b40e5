namespace Content;

/// <summary>In the end all rewards lie together, and the player may go.</summary>
public sealed partial class OpenPackageWindow
{
    /// <summary>They lie together now.</summary>
    public event Action? OnAllRewardsShowed;

    /// <summary>The one with as many places as there are rewards is taken, or else the last one.</summary>
    public List<ShowRewardsLayout> showRewardsLayouts = [];

    /// <summary>What comes after a delay is still to come.</summary>
    private readonly object resultId = new();

    private ShowRewardsLayout Layout =>
        showRewardsLayouts.Find(layout => layout.places.Count == packageRewardUiItems.Count) ?? showRewardsLayouts[^1];

    private void ShowAllRewards()
    {
        if (openPackageWindowState == OpenPackageWindowState.TapToStart)
            tapToOpenTutorial.Hide();
        openPackageWindowState = OpenPackageWindowState.ShowResult;
        skipButton.Hide();
        tapToContinueTutorial.Hide();
        rewardNamePanel.Hide();
        movePackDownTween.Kill();
        Move(packageImage.Node, hidePackageTransform, hidePackAnimationInfo).OnDone(packageImage, static image => image.Node.IsOn = false);
        openCardGlow.Hide();
        openAllCardsGlow.Show();
        var layout = Layout;
        showYouGotAnimation.Node.Position = layout.youGotPosition.Position;
        showYouGotAnimation.Show();
        for (var i = 0; i < packageRewardUiItems.Count; i++)
            Place(packageRewardUiItems[i], i, layout);
        foreach (var item in packageRewardUiItems.Where(static item => item is not PackageRewardUiItemCharacter))
            item.Node.Order = int.MaxValue;
        if (IsFirstBoost)
            universalCloseButton.Lock(); // the gift comes first
        else
            Later(layout.delayToShowClaimButton, ShowClaimButton);
        if (isBoostAvailable)
            Later(layout.delayToShowBoostButton, ShowBoostButton);
        OnAllRewardsShowed?.Invoke();
    }

    private void Place(PackageRewardUiItem item, int index, ShowRewardsLayout layout)
    {
        item.Node.IsOn = true;
        item.Node.LocalScale = Vector3.Zero;
        item.PrepareForUGotState();
        if (index < layout.places.Count)
        {
            item.Node.Position = layout.places[index].Position;
        }
        else if (layout.parent is { } parent)
        {
            parent.Children.Add(item.Node);
            item.Node.Rect.AnchoredPosition = Vector2.Zero;
        }
        Later(layout.delayBetweenShowItem * index, () => item.ShowFastAnimation(layout.rewardItemEndScale));
    }

    /// <summary>A tap: all that is still to come is there.</summary>
    private void CompleteResult()
    {
        Tweens.Complete(resultId, TweenCalls.All);
        openPackageWindowState = OpenPackageWindowState.None;
        universalCloseButton.Node.IsOn = true;
        foreach (var item in packageRewardUiItems)
        {
            item.CompleteShowTween();
            item.Node.LocalScale = new Vector3(Layout.rewardItemEndScale);
        }
        if (isShowingBoostAnimations)
            return;
        universalCloseButton.Unlock();
        ShowClaimButton();
    }

    private void ShowClaimButton()
    {
        claimButton.Node.IsOn = true;
        claimButton.Show();
    }

    private void Later(float seconds, Action action) => Tweens.Delay(seconds, action).SetClock(TweenClock.Real).SetId(resultId).LinkTo(Node);
}
