namespace Content;

/// <summary>A tower that a level brings.</summary>
public sealed class PreviewLevelRewardUiItem : Component
{
    public required Image image;
    public required Label labelText;
    public List<BaseAnimation> animations = [];

    public void Initialize(IPicture? sprite, string text)
    {
        image.Picture = sprite;
        labelText.Text = text;
    }

    public void Show(Action? callback = null) => animations.Show(callback: callback);

    public void Hide(Action? callback = null) => animations.Hide(callback: callback);
}
