namespace Engine;

/// <summary>
/// A window onto higher content, which is its node's first child: drag it or turn the wheel, it glides on and springs back at its ends.
/// Whoever moves the content himself, as a tween does, is obeyed.
/// </summary>
public sealed class Scroll : Piece, IDragged, IFrameStep
{
    private const float Slowing = 4; // of a glide, by the second
    private const float SpringBack = 14; // by the second
    private const float Stretch = 0.4f; // of a pull beyond an end
    private const float WheelNotch = 160; // units
    private const float Still = 4; // units a second

    private float speed, lastY, lastPosition = 1;

    /// <summary>The position when there was last something to scroll, and the size of the screen at that time.</summary>
    private float place = 1;
    private Vector2 screen;
    private bool isHeld;

    /// <summary>1 at the top, 0 at the end.</summary>
    public float Position
    {
        get => Range > 0 ? 1 - Offset / Range : 1;
        set
        {
            speed = 0;
            Offset = (1 - value) * Range;
            Tell();
        }
    }

    /// <summary>With the position, whenever it is another one.</summary>
    public event Action<float>? Moved;

    /// <summary>What is scrolled. It hangs from the top of the window.</summary>
    public Rect Content => Node.Children[0].Rect;

    /// <summary>It glides no further.</summary>
    public void Stop() => speed = 0;

    protected override void Enable() => screen = View.CanvasSize;

    protected override void Disable() => (speed, isHeld) = (0, false);

    void IDragged.DragBegan(Touch touch) => (isHeld, speed, lastY) = (true, 0, touch.Position.Y);

    void IDragged.Dragged(Touch touch)
    {
        var step = touch.Position.Y - lastY;
        lastY = touch.Position.Y;
        var isBeyond = Offset < 0 || Offset > Range;
        Offset += isBeyond ? step * Stretch : step;
        if (Clock.RealFrameSeconds > 0)
            speed = float.Lerp(speed, step / Clock.RealFrameSeconds, 0.5f);
        Tell();
    }

    void IDragged.DragEnded(Touch touch) => isHeld = false;

    void IFrameStep.FrameStep()
    {
        if (isHeld || Node.Children.Count == 0)
            return;
        if (screen != View.CanvasSize)
            Offset = (1 - place) * Range; // in a window of another shape, the player finds the same part again
        screen = View.CanvasSize;
        if (Touches.Wheel.Y != 0 && Touches.Mouse is { } mouse && Pointers.Work && Press.OwnerOf<IDragged>(Canvases.Find(mouse)) == Node)
            Offset = Math.Clamp(Offset - Touches.Wheel.Y * WheelNotch, 0, Range);
        var seconds = Clock.RealFrameSeconds;
        if (speed != 0)
        {
            Offset += speed * seconds;
            speed = MathF.Abs(speed) < Still ? 0 : speed * MathF.Exp(-Slowing * seconds);
        }
        var goal = Math.Clamp(Offset, 0, Range);
        if (goal != Offset)
            Offset = MathF.Abs(goal - Offset) < 0.5f ? goal : Offset + (goal - Offset) * (1 - MathF.Exp(-SpringBack * seconds));
        if (Range > 0)
            place = Position;
        Tell();
    }

    /// <summary>How far the content has been pushed up.</summary>
    private float Offset
    {
        get => Content.Y;
        set => Content.Y = value;
    }

    /// <summary>How far it can be.</summary>
    private float Range => MathF.Max(0, Content.Size.Y - Rect.Size.Y);

    private void Tell()
    {
        var position = Position;
        if (position == lastPosition)
            return;
        lastPosition = position;
        Moved?.Invoke(position);
    }
}
