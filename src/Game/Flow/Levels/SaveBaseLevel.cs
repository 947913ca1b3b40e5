namespace Game;

public class SaveBaseLevel : Level
{
    public List<UpgradedTowerController> upgradedUnits = [];

    public List<UpgradedTowerController> UpgradedDefenceUnits => upgradedUnits;
}
