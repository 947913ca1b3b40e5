namespace Content;

/// <summary>One of the skills that a soldier gains as he becomes rarer.</summary>
public sealed class AbilityInfoBlock : Component
{
    public required Label abilityDescription;

    /// <summary>Shown while the soldier is not rare enough.</summary>
    public required Node lockedGroup;
    public required Image abilityIcon, abilityIconBorder;

    public void Initialize(CommonCardsRarityData skillRarityData, BaseSkillSettings settings, bool isLocked)
    {
        abilityIcon.Picture = settings.CommonAbilityData.icon;
        abilityIconBorder.Picture = skillRarityData.AbilityIconBackgroundBorder;
        abilityDescription.Text = settings.DescriptionText;
        abilityIcon.Grey = abilityIconBorder.Grey = isLocked ? 1 : 0;
        lockedGroup.IsOn = isLocked;
    }
}
