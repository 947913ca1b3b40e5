namespace Content;

/// <summary>Names the reward that is being shown.</summary>
public sealed class RewardNamePanel
{
    public required BaseAnimation showHideAnimation;

    /// <summary>Its size depends on the reward.</summary>
    public required Rect backgroundRect;
    public required Label text;

    public void Show(bool isImmediately = false, Action? callback = null) => showHideAnimation.Show(isImmediately, callback);

    public void Hide(bool isImmediately = false, Action? callback = null) => showHideAnimation.Hide(isImmediately, callback);

    public void Fill(PackageRewardUiItem item)
    {
        backgroundRect.Size = item.NameSettings.rectDelta;
        text.LetterSize = item.NameSettings.maxTextSize;
        text.Text = item.GetRewardName();
    }
}
