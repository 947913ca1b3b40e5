namespace Content;

/// <summary>A reward: what it is, and how much of it.</summary>
public sealed class UiRewardItem : Component
{
    public required List<BaseAnimation> animations;
    public required Image image;
    public required Label rewardText;

    public Image Image => image;

    public void Initialize(IPicture? sprite, string text)
    {
        image.Picture = sprite;
        rewardText.Text = text;
    }

    public void Show() => animations.Show();

    public void Hide(Action? callback = null) => animations.Hide(callback: callback);
}
