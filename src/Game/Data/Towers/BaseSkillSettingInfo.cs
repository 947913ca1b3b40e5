/*
 * Carries the combat power factor of tower skills, 0.1 unless something sets another.
 */
namespace Game;

public sealed class BaseSkillSettingInfo
{
    public float combatPowerFactor = 0.1f;
}
