namespace Game;

/// <summary>A skill with its numbers, shared by all who have it.</summary>
public abstract class BaseSkillSettings(string name) : IAsset
{
    /// <summary>Tells which icon, name and description it has.</summary>
    public SkillType commonDataAbilityType;

    /// <summary>Counts without a type.</summary>
    public CommonAbilityData? overridenCommonData;

    public string Name { get; } = name;
    public CommonAbilityData CommonAbilityData =>
        commonDataAbilityType == SkillType.None ? overridenCommonData! : CommonObjectsData.GetAbilityData(commonDataAbilityType);
    public string DescriptionText => GetDescriptionTextByPatten(CommonAbilityData.DescriptionPattern);
    public BaseSkillSettingInfo BaseSkillSettingInfo => TowerSkillsStorage.GetBaseSkillSettingInfo() ?? new BaseSkillSettingInfo();

    public abstract Skill CreateSkill(BaseCharacter character);

    /// <summary>Fills the skill's own numbers into a text.</summary>
    public abstract string GetDescriptionTextByPatten(string pattern);

    /// <summary>Seven digits are all that such a number is good for: more would tell the player of 30.000002 %.</summary>
    protected static string Fill(string pattern, float first, float second = 0) =>
        string.Format(PlexaController.Numbers, pattern, first.ToString("G7", PlexaController.Numbers), second.ToString("G7", PlexaController.Numbers));
}
