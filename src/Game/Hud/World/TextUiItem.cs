namespace Game;

/// <summary>A caption over a place in the world.</summary>
public sealed class TextUiItem : BaseWorldPositionLinkedUiElement
{
    public List<BaseAnimation> animations = [];
    public required Label labelText;

    public void Initialize(string text)
    {
        IsShowed = true;
        labelText.Text = text;
    }

    public void Show()
    {
        IsShowed = true;
        animations.Show();
    }

    public void Hide()
    {
        IsShowed = false;
        animations.Hide();
    }
}
