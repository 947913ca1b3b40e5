namespace Content;

/// <summary>One thing that a new rank opens.</summary>
public sealed class RankWindowRewardItem : Component
{
    public required Image icon;
    public required BaseAnimation showHideAnimation;

    public void SetIcon(IPicture? picture) => icon.Picture = picture;

    public void Show() => showHideAnimation.Show();

    public void Hide() => showHideAnimation.Hide();
}
