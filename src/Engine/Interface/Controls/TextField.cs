namespace Engine;

/// <summary>For developers: a line of text to write in, with all keys that one expects there. A press elsewhere or Enter ends it.</summary>
public sealed class TextField : Piece, IClicked, IPressed, IFrameStep
{
    private readonly WrittenText written = new();
    private readonly WritingLine line;
    private bool isWriting;

    public TextField(string hint = "")
    {
        line = new WritingLine(written, hint);
        Rect = new Rect(Length.Full, 60);
        Components.Add(new Panel(Plain.Field));
        Children.Add(line);
    }

    /// <summary>At each letter.</summary>
    public event Action<string>? Changed;

    /// <summary>When the writing ends.</summary>
    public event Action<string>? Ended;

    public string Text
    {
        get => written.Text;
        set
        {
            if (written.Text == value)
                return;
            written.Begin(value);
            line.Show(isWriting);
            Changed?.Invoke(value);
        }
    }

    private static bool IsMarking => Keys.IsHeld(Key.LeftShift) || Keys.IsHeld(Key.RightShift);

    protected override void Disable() => End();

    /// <summary>The first one marks all, so that the next letter replaces it.</summary>
    void IClicked.Clicked(Touch touch)
    {
        if (isWriting)
            return;
        isWriting = Keys.TakesText = true;
        written.MarkAll();
        line.Show(isWriting);
    }

    void IPressed.PressBegan(Touch touch) => Point(touch, IsMarking);

    void IPressed.PressMoved(Touch touch) => Point(touch, marks: true);

    void IPressed.PressEnded(Touch touch) { }

    void IFrameStep.FrameStep()
    {
        if (!isWriting)
            return;
        var before = written.Text;
        var (cursor, from, to) = (written.Cursor, written.MarkedFrom, written.MarkedTo);
        TakeKeys();
        if ((cursor, from, to) != (written.Cursor, written.MarkedFrom, written.MarkedTo) || written.Text != before)
            line.Show(isWriting);
        if (written.Text != before)
            Changed?.Invoke(written.Text);
        if (Keys.WasPressed(Key.Enter) || Touches.All is [{ IsNew: true } touch, ..] && !Rect.Contains(touch.Position))
            End();
    }

    private void TakeKeys()
    {
        if (Keys.Typed.Length > 0)
            written.Write(Keys.Typed);
        if (Keys.WasTyped(Key.Backspace))
            written.Delete(-1);
        if (Keys.WasTyped(Key.Delete))
            written.Delete(1);
        if (Keys.WasTyped(Key.Left))
            written.Step(-1, IsMarking);
        if (Keys.WasTyped(Key.Right))
            written.Step(1, IsMarking);
        if (Keys.WasPressed(Key.Home))
            written.MoveTo(0, IsMarking);
        if (Keys.WasPressed(Key.End))
            written.MoveTo(written.Text.Length, IsMarking);
        if (Keys.IsHeld(Key.LeftControl) || Keys.IsHeld(Key.RightControl))
            TakeCommand();
    }

    private void TakeCommand()
    {
        if (Keys.WasPressed(Key.A))
            written.MarkAll();
        if ((Keys.WasPressed(Key.C) || Keys.WasPressed(Key.X)) && written.IsAnyMarked)
            Device.Clipboard = written.Marked;
        if (Keys.WasPressed(Key.X) && written.IsAnyMarked)
            written.Write("");
        if (Keys.WasTyped(Key.V))
            written.Write(Device.Clipboard.ReplaceLineEndings(" "));
    }

    private void Point(Touch touch, bool marks)
    {
        if (!isWriting)
            return;
        written.MoveTo(line.PlaceAt(touch.Position), marks);
        line.Show(isWriting);
    }

    private void End()
    {
        if (!isWriting)
            return;
        isWriting = Keys.TakesText = false;
        line.Show(isWriting);
        Ended?.Invoke(written.Text);
    }
}
