namespace Game;

/// <summary>How far the player came. Written even while saving is switched off.</summary>
public static class ProgressManager
{
    private const string LastCompletedLevelKey = "last_completed_level", CoinsCountKey = "coins_count";

    /// <summary>More than anybody will win. The next levels are numbered, too.</summary>
    private const int MostLevels = 9999;

    /// <summary>Campaign levels won.</summary>
    public static int LastCompletedLevel
    {
        get => Math.Clamp(App.Store.GetInt(LastCompletedLevelKey), 0, MostLevels);
        set => App.Store.Set(LastCompletedLevelKey, value);
    }

    /// <summary>The level to play, counted from 1.</summary>
    public static int CurrentLevelNumber => LastCompletedLevel + 1;

    public static int CoinsCount
    {
        get => App.Store.GetInt(CoinsCountKey);
        set
        {
            App.Store.Set(CoinsCountKey, value);
            if (WindowManager.IsInstanceExist)
                WindowManager.Instance.ChangeCountForValueBar(0, value);
        }
    }
}
