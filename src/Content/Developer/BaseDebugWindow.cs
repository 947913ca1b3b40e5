namespace Content;

/// <summary>What developers change in every scene. Each scene adds its own.</summary>
public abstract partial class BaseDebugWindow : BaseWindow
{
    /// <summary>Each scene has its own.</summary>
    public static readonly Template<BaseDebugWindow> Window = new($"Windows/{WindowType.Debug}", static () =>
        Scenes.Loaded.Any(static scene => scene.Name == ScenesNames.MENU_SCENE_NAME) ? new SquadSceneDebugWindow() : new MainSceneDebugWindow());

    private readonly Sheet sheet;

    static BaseDebugWindow() => App.AtReset(static () => (OnShown, OnHidden, IsLevelFromDebug) = (null, null, false));

    protected BaseDebugWindow(string title)
    {
        sheet = new Sheet(title, () => Hide());
        Rect = new Rect();
        Children.Add(sheet);
    }

    /// <summary>One begins to come in.</summary>
    public static event Action? OnShown;

    /// <summary>One begins to go.</summary>
    public static event Action? OnHidden;

    /// <summary>The scene that is loaded anew.</summary>
    protected abstract string SceneName { get; }

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        OnShown?.Invoke();
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        OnHidden?.Invoke();
    }

    public void ReloadGameScene()
    {
        AbTestController.ResetCachedValues();
        Scenes.Load(SceneName);
    }

    /// <summary>A new player. The game starts anew, as much of the old one is still known, and must not be written again on the way out.</summary>
    public static void ResetPrefs()
    {
        SaveManager.Clear();
        CustomPrefs.DeleteAll();
        CustomPrefs.IsSavingEnabled = false;
        Device.Restart();
    }

    protected void Add(params ReadOnlySpan<Node> lines) => sheet.Children.Add(lines);

    /// <summary>What a key did, or why it did nothing.</summary>
    protected void Answer(string words) => sheet.Answer = words;

    /// <summary>What every scene has.</summary>
    protected void AddShared()
    {
        ListLevels();
        Add(
            Sheet.Line(levels, Sheet.Key("Go to this level", () => SetLevel(levels.Chosen + 1))),
            Sheet.Line(levelNumber, Sheet.Key("Go to this number", GoToNumber)),
            Sheet.Line(Options.Advertisements(), Options.PicturesASecond()),
            Sheet.Line(Gift(CurrencyType.Money, 1000), Gift(CurrencyType.Gold, 100), Gift(CurrencyType.Steel, 100), Gift(CurrencyType.RewardTicket, 1)),
            Sheet.Line(Options.NoWindows(), Options.RemoteValues(ReloadGameScene)),
            Sheet.Line(Options.Log(), Sheet.Key("Reload scene", ReloadGameScene)),
            Options.NewPlayer());
    }

    private static Button Gift(CurrencyType currency, int amount)
    {
        var key = Sheet.Key($"+{amount} {currency}");
        key.Components.Add(new AddCurrencyDebugButton { currencyType = currency, amount = amount });
        return key;
    }
}
