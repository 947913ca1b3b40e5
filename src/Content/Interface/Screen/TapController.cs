namespace Content;

/// <summary>Tells of presses on an area of the screen.</summary>
public sealed class TapController : Piece, IPressed, IClicked
{
    public static event Action? OnDown;
    public static event Action? OnUp;
    public static event Action<Touch>? OnClick;

    static TapController() => App.AtReset(static () => (OnDown, OnUp, OnClick) = (null, null, null));

    /// <summary>Whoever is tapped there is chosen, and given up with the next tap.</summary>
    bool IClicked.TakesDoubleClickAsOne => true;

    void IPressed.PressBegan(Touch touch) => OnDown?.Invoke();

    void IPressed.PressEnded(Touch touch) => OnUp?.Invoke();

    void IClicked.Clicked(Touch touch) => OnClick?.Invoke(touch);
}
