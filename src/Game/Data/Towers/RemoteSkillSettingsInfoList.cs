/*
 * Wraps the default skill settings, which TowerSkillsStorage reads and keeps until its Clear.
 */
namespace Game;

public sealed class RemoteSkillSettingsInfoList
{
    public BaseSkillSettingInfo? defaultBaseSkillSettingsInfo;
}
