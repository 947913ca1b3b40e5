namespace Content;

/// <summary>The jump to any level, with what those between would have brought.</summary>
public abstract partial class BaseDebugWindow
{
    private readonly TextField levelNumber = new("Level number");
    private readonly Choice levels = new();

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

    protected static string NameOf(string levelPath) => System.IO.Path.GetFileNameWithoutExtension(levelPath);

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

    /// <summary>The one that is played next is chosen.</summary>
    private void ListLevels()
    {
        levels.Options =
            [.. Enumerable.Range(0, LevelsSequence.LevelsCount).Select(static index => NameOf(LevelsSequence.GetPregeneratedLevelPathByIndex(index)))];
        levels.Chosen = Math.Min(ProgressManager.LastCompletedLevel, LevelsSequence.LevelsCount - 1);
    }

    private void GoToNumber()
    {
        if (int.TryParse(levelNumber.Text, out var number))
            SetLevel(number);
        else
            Answer($"\"{levelNumber.Text}\" is no level");
    }
}
