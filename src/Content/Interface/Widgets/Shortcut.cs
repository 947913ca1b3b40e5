namespace Content;

/// <summary>Keys of the keyboard that press the button on its node, whenever a finger could.</summary>
public sealed class Shortcut : Component, IFrameStep
{
    private readonly Key[] keys;

    /// <summary>The player turned away while nothing could be pressed.</summary>
    private bool isOwed;

    private Shortcut(params Key[] keys) => this.keys = keys;

    /// <summary>For what most players want to press next. One in a window.</summary>
    public static Shortcut GoOn => new(Key.Enter, Key.Space);

    /// <summary>For the way out.</summary>
    public static Shortcut Back => new(Key.Escape);

    /// <summary>For whatever holds the battle.</summary>
    public static Shortcut Pause => new(Key.Escape) { TakesLeave = true };

    /// <summary>The way back along a row.</summary>
    public static Shortcut Left => new(Key.Left, Key.A);

    /// <summary>The way on along a row.</summary>
    public static Shortcut Right => new(Key.Right, Key.D);

    /// <summary>Turning to another window presses it, too.</summary>
    private bool TakesLeave { get; init; }

    void IFrameStep.FrameStep()
    {
        if (isOwed && Pointers.Work)
            TakeLeave();
        else if (!Keys.TakesText && Array.Exists(keys, Keys.WasPressed))
            Press();
    }

    protected override void Enable()
    {
        if (TakesLeave)
            Device.FocusLost += TakeLeave;
    }

    protected override void Disable()
    {
        Device.FocusLost -= TakeLeave;
        isOwed = false;
    }

    private void TakeLeave()
    {
        isOwed = !Pointers.Work;
        Press();
    }

    private void Press()
    {
        if (Reaches(Node))
            Node.Need<Button>().Click();
    }

    /// <summary>A finger could press it now.</summary>
    public static bool Reaches(Node key)
    {
        var middle = key.Rect.PointAt(Spot.Centre);
        return Pointers.Work && Canvases.IsOpen(new Vector2(middle.X, middle.Y), key);
    }
}
