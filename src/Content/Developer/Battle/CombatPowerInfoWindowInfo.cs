namespace Content;

public sealed class CombatPowerInfoWindowInfo : BaseWindowInfo
{
    public int levelCp, addedCp, playerCp, soldierCp, towerCp, generalCp;

    /// <summary>What the player's power makes of the enemies, and what they are in the end.</summary>
    public string difficultyCpCoefficient = "", currentDifficultyCoefficient = "";
}
