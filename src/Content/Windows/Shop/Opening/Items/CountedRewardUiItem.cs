namespace Content;

/// <summary>A prize of which there are so many, with its name.</summary>
public abstract class CountedRewardUiItem : PackageRewardUiItem
{
    public required Label countText, nameText;

    public override void SetRewardAmountString(int amount) => countText.Text = $"+{Amount.Text(amount)}";
}
