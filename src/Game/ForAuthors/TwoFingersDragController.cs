namespace Game;

/// <summary>Tells where the first two fingers are, as shares of the view, from the moment that there are two.</summary>
public sealed class TwoFingersDragController : Component, IFrameStep
{
    private bool isFingersDown;

    static TwoFingersDragController() => App.AtReset(static () => (OnFingersDown, OnFingersDrag, OnFingersUp) = (null, null, null));

    public static event Action<Vector2, Vector2>? OnFingersDown, OnFingersDrag;
    public static event Action? OnFingersUp;

    void IFrameStep.FrameStep()
    {
        var wereDown = isFingersDown;
        isFingersDown = Touches.All.Count >= 2;
        if (isFingersDown)
            (wereDown ? OnFingersDrag : OnFingersDown)?.Invoke(Touches.All[0].Position / View.CanvasSize, Touches.All[1].Position / View.CanvasSize);
        else if (wereDown)
            OnFingersUp?.Invoke();
    }
}
