namespace Content;

/// <summary>A new skill for towers.</summary>
public sealed class PackageRewardUiItemTowerSkill : PackageRewardUiItem
{
    public required Label mainText, descriptionText;

    public override void Initialize(int amount, object itemTypeObject)
    {
        base.Initialize(amount, itemTypeObject);
        var settings = (BaseSkillSettings)itemTypeObject;
        var skill = settings.CommonAbilityData;
        SetMainIconSprite(skill.Icon);
        mainText.Text = skill.Name.ToUpperInvariant();
        descriptionText.Text = settings.DescriptionText;
    }

    /// <summary>There is no room for the description.</summary>
    public override void PrepareForUGotState() => descriptionText.Node.IsOn = false;
}
