namespace Game;

/// <summary>A screen of the game. It lets no press through while it comes and goes.</summary>
public abstract class BaseWindow : Piece
{
    /// <summary>Any window begins to come in.</summary>
    public static event Action<BaseWindow>? OnShow;

    /// <summary>Any window has gone.</summary>
    public static event Action<BaseWindow>? OnHided;

    /// <summary>What moves when the window comes in and goes out.</summary>
    public List<BaseAnimation> animations = [];

    public bool isNeedDisableTouchOnShow = true, isNeedDisableTouchOnHide = true;

    protected BaseWindowInfo currentWindowInfo = new();

    private List<BaseAnimation>? showAnimations, hideAnimations;

    static BaseWindow() => App.AtReset(static () => (OnShow, OnHided) = (null, null));

    /// <summary>Given by the manager that opens it.</summary>
    public WindowType WindowType { get; internal set; }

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

    public virtual void Show(BaseWindowInfo screenInfo)
    {
        OnShow?.Invoke(this);
        currentWindowInfo = screenInfo;
        currentWindowInfo.onShowed?.Invoke();
    }

    public virtual void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        if (isNeedDestroy)
            Node.Destroy();
        onComplete?.Invoke();
        OnHided?.Invoke(this);
        currentWindowInfo.onHided?.Invoke(isNeedDestroy);
    }
}
