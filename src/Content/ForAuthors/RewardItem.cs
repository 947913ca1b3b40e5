namespace Content;

/// <summary>What somebody gets, with its name and how much of it.</summary>
public sealed class RewardItem : Component
{
    public required Image icon;
    public required Label nameLabel, countLabel;

    public void Initialize(IPicture picture, string nameText, string countText)
    {
        icon.Picture = picture;
        nameLabel.Text = nameText;
        countLabel.Text = countText;
    }
}
