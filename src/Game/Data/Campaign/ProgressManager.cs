namespace Game;

/// <summary>How far the player came. Written even while saving is switched off.</summary>
public static class ProgressManager
{
    private const string LastCompletedLevelKey = "last_completed_level", CoinsCountKey = "coins_count";

    /// <summary>Campaign levels won.</summary>
    public static int LastCompletedLevel
    {
        get => Math.Max(0, App.Store.GetInt(LastCompletedLevelKey));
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
