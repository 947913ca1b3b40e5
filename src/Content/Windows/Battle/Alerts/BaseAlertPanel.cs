namespace Content;

/// <summary>
/// Marks places in the world: where they are, or on the edge of the screen in their direction, clear of its bars and keys. It fills the canvas, and its marks
/// hang at its middle.
/// </summary>
public abstract class BaseAlertPanel : Piece, IFrameStep
{
    protected BaseAlertPanel() => Rect = new Rect();

    void IFrameStep.FrameStep() => DrawPointers();

    protected abstract void DrawPointers();

    protected T Add<T>(T announcer) where T : UiAlertAnnouncer
    {
        Children.Add(announcer);
        return announcer;
    }
}
