namespace Content;

/// <summary>The jump to any level, with what those between would have brought.</summary>
public abstract partial class BaseDebugWindow
{
    public required TextField setLevelNumberField;
    public required Choice levelIndexDropdown;
    public required Button setLevelByNumberButton, setLevelButton;

    /// <summary>The next level that is made follows a jump.</summary>
    public static bool IsLevelFromDebug { get; set; }

    /// <summary>Beyond one pass through the pool nothing new comes.</summary>
    private static int LastLevel => LevelsSequence.LevelsCount + (LevelsSequence.RandomLevelPrefabPathsList.levels?.Count ?? 0);

    /// <summary>Back, too. Nothing is taken away then.</summary>
    public void SetLevel(int levelNumber)
    {
        levelNumber = Math.Clamp(levelNumber, 1, LastLevel);
        LevelManager.ClearLevelSavedInfo();
        SaveManager.LevelSavedInfo = new LevelSavedInfo("");
        LevelManager.ClearConstantLevelSavedInfo();
        PayLevelsBefore(levelNumber);
        CurrencyManager.SetCurrency(CurrencyType.Steel, 0, AddingType.PrefsAndUi);
        ProgressManager.LastCompletedLevel = levelNumber - 1;
        WaveRewardGenerator.GoTo(levelNumber);
        SaveManager.SavedLevelIndex = LevelsSequence.TryLimitLevelIndex(levelNumber);
        SaveManager.IsGameTutorialCompleted = levelNumber > 1;
        IsLevelFromDebug = true;
        DynamicCombatPowerCalculator.ResetDynamicCombatPower();
        ReloadGameScene();
    }

    private static void PayLevelsBefore(int levelNumber)
    {
        var money = 0;
        var gold = 0;
        var rankPoints = 0;
        while (ProgressManager.CurrentLevelNumber < levelNumber)
        {
            if (PrefabLoader.LoadObject<ITemplate<SaveBaseLevel>>(LevelsSequence.GetCurrentLevelPath())?.Sample.Get<DebugLevelBehaviour>() is { } level)
            {
                money += level.MoneyCountForCompletedLevel + level.MoneyForOpenedChests;
                gold += level.GoldsCountForCompletedLevel + level.GoldForOpenedChests;
                rankPoints += level.RankPointsForCompletedLevel;
            }
            LevelsSequence.LevelCompleted();
        }
        CurrencyManager.AddCurrency(CurrencyType.Money, money, AddingType.PrefsAndUi, null);
        CurrencyManager.AddCurrency(CurrencyType.Gold, gold, AddingType.PrefsAndUi, null);
        RankManager.AddRankPoints(rankPoints);
    }

    private void SetupLevels()
    {
        levelIndexDropdown.Options =
            [.. Enumerable.Range(0, LevelsSequence.LevelsCount).Select(static index => NameOf(LevelsSequence.GetPregeneratedLevelPathByIndex(index)))];
        levelIndexDropdown.Chosen = SaveManager.SavedLevelIndex;
        setLevelButton.Clicked += _ => SetLevel(levelIndexDropdown.Chosen + 1);
        setLevelByNumberButton.Clicked += _ =>
        {
            if (int.TryParse(setLevelNumberField.Text, out var number))
                SetLevel(number);
        };
    }

    protected static string NameOf(string levelPath) => System.IO.Path.GetFileNameWithoutExtension(levelPath);
}
