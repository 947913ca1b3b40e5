namespace Game;

public enum LoseWindowHintType
{
    None = 0,
    GetNewSoldiers = 1,
    GetNewAbilities = 2,
    UpgradeSoldiers = 3,
    UpgradeTowers = 4,
}
