namespace Content;

/// <summary>The skill that a merged soldier will have.</summary>
public sealed class MergeSkillInfoPanel : Component
{
    public List<BaseAnimation> showHideAnimation = [];
    public required Label abilityNameText, abilityDescriptionText;
    public required Image abilityIcon;

    public void Initialize(BaseSkillSettings settings)
    {
        abilityNameText.Text = settings.CommonAbilityData.Name;
        abilityDescriptionText.Text = settings.DescriptionText;
        abilityIcon.Picture = settings.CommonAbilityData.icon;
    }

    public void Show() => showHideAnimation.Show();

    public void Hide() => showHideAnimation.Hide();
}
