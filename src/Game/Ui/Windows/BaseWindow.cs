namespace Game;

/// <summary>
/// A screen of the game. While it comes and goes no press gets through. All its waits are in real time, as it may open while the game stands.
/// </summary>
public abstract class BaseWindow : Piece
{
    /// <summary>Any window begins to come in.</summary>
    public static event Action<BaseWindow>? OnShow;

    /// <summary>Any window has gone.</summary>
    public static event Action<BaseWindow>? OnHided;

    /// <summary>What moves when the window comes in and goes out. Only these are waited for.</summary>
    public List<BaseAnimation> animations = [];

    public bool isNeedDisableTouchOnShow = true, isNeedDisableTouchOnHide = true;

    protected BaseWindowInfo currentWindowInfo = new();

    private List<BaseAnimation>? showAnimations, hideAnimations;

    static BaseWindow() => App.AtReset(static () => (OnShow, OnHided) = (null, null));

    /// <summary>Given by the manager that opens it.</summary>
    public WindowType WindowType { get; internal set; }

    /// <summary>Out of sight, but still there.</summary>
    public bool IsHidden { get; private set; }

    /// <summary>All animations, unless set.</summary>
    public List<BaseAnimation> ShowAnimations
    {
        get => showAnimations ??= [.. animations];
        set => showAnimations = value;
    }

    /// <summary>All animations, unless set.</summary>
    public List<BaseAnimation> HideAnimations
    {
        get => hideAnimations ??= [.. animations];
        set => hideAnimations = value;
    }

    /// <param name="screenInfo">Counts for nothing when the window was only hidden: it comes back with what it knew.</param>
    public virtual void Show(BaseWindowInfo screenInfo)
    {
        OnShow?.Invoke(this);
        if (isNeedDisableTouchOnShow)
            TouchManager.DisableInput(this);
        Node.IsOn = true;
        if (!IsHidden)
            currentWindowInfo = screenInfo;
        IsHidden = false;
        var seconds = 0f;
        foreach (var animation in ShowAnimations)
        {
            if (animation.ShowTime is var time && IsNothing(time))
                continue;
            seconds = MathF.Max(seconds, time);
            animation.Show();
        }
        After(seconds, static window => window.FinishShow());
    }

    /// <summary>Calls back, then tells all who listen, then its info.</summary>
    public virtual void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        Tweens.Kill(this);
        if (isNeedDisableTouchOnHide)
            TouchManager.DisableInput(this);
        var seconds = 0f;
        foreach (var animation in HideAnimations)
        {
            if (animation.HideTime is var time && IsNothing(time))
                continue;
            seconds = MathF.Max(seconds, time);
            animation.Hide();
        }
        IsHidden = !isNeedDestroy;
        After(seconds, window => window.FinishHide(onComplete, isNeedDestroy));
    }

    /// <summary>At once, without its animations.</summary>
    public new void Destroy()
    {
        currentWindowInfo.onHided?.Invoke(true);
        Node.Destroy();
    }

    protected override void Destroyed()
    {
        Tweens.Kill(this);
        if (TouchManager.IsInstanceExist)
            TouchManager.EnableInput(this);
    }

    private static bool IsNothing(float seconds) => FloatExtensions.Approximately(seconds, 0);

    private void After(float seconds, Action<BaseWindow> finish)
    {
        if (IsNothing(seconds))
            finish(this);
        else
            Tweens.Delay(seconds, this, finish).SetClock(TweenClock.Real).SetId(this);
    }

    private void FinishShow()
    {
        TouchManager.EnableInput(this);
        currentWindowInfo.onShowed?.Invoke();
    }

    private void FinishHide(Action? onComplete, bool isNeedDestroy)
    {
        TouchManager.EnableInput(this);
        if (isNeedDestroy)
            Node.Destroy();
        onComplete?.Invoke();
        OnHided?.Invoke(this);
        currentWindowInfo.onHided?.Invoke(isNeedDestroy);
    }
}
