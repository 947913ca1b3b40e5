namespace Player;

/// <summary>One level, played with the squad that suits it, by whoever wants to see, hear or measure it.</summary>
internal sealed class OneLevel
{
    private readonly ModestPlayer player;

    /// <param name="only">all soldiers are of this kind</param>
    public OneLevel(int level, AppOptions app, PlayerUnitType? only = null)
    {
        App.Reset(app);
        QanApp.Begin(static () => new OwnSdk());
        ProgressManager.LastCompletedLevel = SaveManager.SavedLevelIndex = level - 1;
        SaveManager.QualitySettingLevelType = QualityLevelType.High;
        Yardstick.Give(level, only);
        Scenes.Load(0);
        player = new ModestPlayer(app.Seed);
    }

    /// <summary>The squad has landed, and can be led.</summary>
    public static bool HasBegun => PlayerController.IsInstanceExist && PlayerController.Instance.MainPointToFollow is { CanMove: true };

    /// <summary>The player has taken his hands off.</summary>
    public bool IsLeftAlone { get; set; }

    /// <summary>Nobody waits for it any longer than so many seconds.</summary>
    public void Play(Func<bool> isEnough, double longest, Action frame)
    {
        for (var end = Clock.RealSeconds + longest; !isEnough() && Clock.RealSeconds < end; frame())
        {
            if (!IsLeftAlone)
                player.Step();
        }
    }
}
