namespace Content;

public sealed class ChooseAbilityWindowInfo : BaseWindowInfo
{
    public List<SkillUiInfo> skillsInfos = [];

    /// <summary>With the skill's key.</summary>
    public Action<string>? onAbilitySelected, onAbilityUnSelected;
}
