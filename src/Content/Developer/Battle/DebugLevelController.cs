namespace Content;

/// <summary>Levels to try, and keys that change the battle at once.</summary>
public sealed class DebugLevelController : Singleton<DebugLevelController>, IFrameStep
{
    public List<string> testLevels = [];

    public List<string> TestLevelsPaths => testLevels;

    public void ShowCombatPowerInfoWindow() => WindowManager.Instance.ShowWindow(WindowType.CombatPowerInfoWindow, new CombatPowerInfoWindowInfo
    {
        levelCp = LevelsSequence.GetCurrentLevelCombatPower(),
        addedCp = SaveManager.AddedCombatPower,
        playerCp = CombatPowerUtility.GetTotalCombatPower(),
        soldierCp = CombatPowerUtility.GetSoldiersCombatPower(),
        towerCp = CombatPowerUtility.GetTowersCombatPower(),
        generalCp = CombatPowerUtility.GetGeneralCp(),
        difficultyCpCoefficient = Describe(EnemyDifficultyCoefficientController.GetCombatPowerCoefficientStatsCoefficients().coefficientValue),
        currentDifficultyCoefficient = Describe(EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(isBoss: false)),
    });

    protected override void Wake() => IsOn = DeveloperMode.IsOn;

    void IFrameStep.FrameStep()
    {
        if (Keys.TakesText)
            return;
        if (Keys.IsHeld(Key.R) && Keys.WasPressed(Key.Digit1))
            RushModeController.Instance.TryStartRushMode([.. PlayerController.Instance.AliveFriendlyCharacters.OfType<FollowerPlayer>()], null);
        if (Keys.IsHeld(Key.R) && Keys.WasPressed(Key.Digit2))
            RushModeController.Instance.StopRushMode();
        if (Keys.IsHeld(Key.LeftShift) && Keys.WasPressed(Key.Digit1))
            LevelManager.Instance.CurrentLevel?.CreateAllUnitsDebug();
        if (Keys.IsHeld(Key.LeftShift) && Keys.WasPressed(Key.Digit2))
            LevelManager.Instance.CurrentLevel?.OneUpgradeForAllUnitsDebug();
        if (Keys.WasPressed(Key.P) && System.Diagnostics.Debugger.IsAttached)
            System.Diagnostics.Debugger.Break();
    }

    private static string Describe(EnemyStatsCoefficient factors) =>
        $"damage: {factors.damageCoefficient}\nhealth: {factors.healthCoefficient}\nspeed: {factors.speedCoefficient}";
}
