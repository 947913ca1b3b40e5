namespace Game;

public class SaveBaseLevel : Level
{
    public InGameBase? mainBase;
    public List<UpgradedTowerController> upgradedUnits = [];

    static SaveBaseLevel() => App.AtReset(static () => OnBossFinallyKilled = null);

    /// <summary>The last boss has died, and all that goes with it is over.</summary>
    public static event Action? OnBossFinallyKilled;

    public InGameBase? MainBase => mainBase;
    public List<UpgradedTowerController> UpgradedDefenceUnits => upgradedUnits;

    protected static void RaiseBossFinallyKilled() => OnBossFinallyKilled?.Invoke();
}
