namespace Game;

/// <summary>A line that names a reward: picture, name, how many.</summary>
public sealed class RewardItem : Component
{
    public required Image icon;
    public required Label nameLabel, countLabel;

    public void Initialize(IPicture picture, string nameText, string countText)
    {
        icon.Picture = picture;
        (nameLabel.Text, countLabel.Text) = (nameText, countText);
    }
}
