namespace Game;

/// <summary>Adds up who did how much damage in the level.</summary>
public class DefendUnitsDamageController : Component
{
    public List<DefendUnitDamageInfo> defendUnitDamageInfos = [];

    public IReadOnlyList<DefendUnitDamageInfo> DefendUnitDamageInfos => defendUnitDamageInfos;

    public void SaveCurrentDefenceInfo() => SaveManager.DefendUnitDamageInfos = defendUnitDamageInfos;
}
