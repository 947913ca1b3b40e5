namespace Game;

/// <summary>Covers the screen until the first scene has been loaded beneath it, and then fades away.</summary>
public sealed class SplashScreen : Component
{
    public const string
        HIDE_CANVAS_TWEEN_ID = "hide_canvas",
        TUTORIAL_NAME = "tutorial_name",
        START_LOADING = "start_loading",
        FINISH_LOADING = "finish_loading",
        IS_FIRST_LOADING = "is_first_loading";

    private const float LoadedProgress = 0.96f, FadeSeconds = 0.5f;

    /// <summary>The new scene is drawn a few times unseen: the first pictures take longest.</summary>
    private const float WarmUpSeconds = 0.1f;

    /// <summary>Seconds before it begins to load, and for the bar to fill.</summary>
    public float delayBeforeLoad = 1, minLoadTime = 2;

    public required Canvas canvas;
    public required Group group;
    public required Image progressImage;
    public Label? progressText;

    /// <summary>Serves until the first scene has its own.</summary>
    public Pointers? eventSystem;

    /// <summary>The publisher's services come first, then the scene.</summary>
    public bool isNeedLoadSceneAfterPlexa;

    public Image? logoImage;

    /// <summary>The logo on devices in Chinese.</summary>
    public IPicture? chinaLogoSprite;

    private bool scenesLoaded, isEnded, isHiding, isFirstLoading;

    static SplashScreen() => App.AtReset(static () => (OnGameSceneLoad, OnSplashEndLoading) = (null, null));

    /// <summary>It has gone.</summary>
    public static event Action? OnGameSceneLoad;

    /// <summary>Everything is ready, and it begins to fade.</summary>
    public static event Action? OnSplashEndLoading;

    private static bool IsPublisherReady => PlexaApp.Sdk.IsReady;

    public void SetVisualProgress(float progressAmount)
    {
        progressImage.Fill = progressAmount;
        progressText?.Text = $"{(progressAmount * 100).ToInt()}%";
    }

    public void StartLoading()
    {
        Run(Hide());
        Run(ReportStart());
        Run(Load());
        Tweens.Value(this, 0f, LoadedProgress, minLoadTime, static (splash, progress) => splash.SetVisualProgress(progress))
            .SetClock(TweenClock.Real).SetId(HIDE_CANVAS_TWEEN_ID).OnDone(this, static splash => splash.isEnded = true);
    }

    protected override void Start()
    {
        LoadFirstSceneByAbTest.SetFirstSceneIndex();
        Device.FrameRate = 60;
        SetVisualProgress(0);
        isFirstLoading = !App.Store.Has(IS_FIRST_LOADING);
        Tweens.Delay(delayBeforeLoad, this, static splash => splash.StartLoading());
        if (Device.Language == "zh" && chinaLogoSprite is not null && logoImage is not null)
        {
            logoImage.Picture = chinaLogoSprite;
            logoImage.TakeNaturalSize();
        }
    }

    private IEnumerator<Wait> Load()
    {
        if (isNeedLoadSceneAfterPlexa)
            yield return Wait.Until(static () => IsPublisherReady);
        var load = Scenes.LoadOnTop(LoadFirstSceneController.firstSceneIndex);
        yield return Wait.For(load);
        if (load.Scene is null)
        {
            Tweens.Kill(HIDE_CANVAS_TWEEN_ID);
            progressText?.Text = load.Failure!;
            yield break;
        }
        Scenes.Active = load.Scene;
        scenesLoaded = true;
        Clock.TimeScale = 0; // the scene begins when it can be seen
        TouchManager.DisableInput(this);
        yield return Wait.RealSeconds(WarmUpSeconds);
        canvas.HidesWorld = !isHiding;
    }

    private IEnumerator<Wait> ReportStart()
    {
        yield return Wait.Until(static () => IsPublisherReady);
        if (isFirstLoading)
            PlexaController.TrackTutorialStep(TUTORIAL_NAME, START_LOADING);
    }

    private IEnumerator<Wait> Hide()
    {
        yield return Wait.Until(() => scenesLoaded && isEnded && IsPublisherReady);
        if (isFirstLoading)
        {
            PlexaController.TrackTutorialStep(TUTORIAL_NAME, FINISH_LOADING);
            App.Store.Set(IS_FIRST_LOADING, 0);
        }
        OnSplashEndLoading?.Invoke();
        isHiding = true;
        Clock.TimeScale = 1;
        canvas.HidesWorld = false;
        group.FadeTo(0, FadeSeconds).SetId(HIDE_CANVAS_TWEEN_ID).OnDone(this, static splash => splash.GiveWay());
    }

    private void GiveWay()
    {
        eventSystem.DestroyGameObject();
        canvas.Node.IsOn = false;
        OnGameSceneLoad?.Invoke();
        TouchManager.EnableInput(this);
        PlexaController.TrackAppLoaded();
    }
}
