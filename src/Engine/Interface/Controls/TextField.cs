namespace Engine;

/// <summary>For developers: a line of text to write in, with all keys that one expects there. A press elsewhere, Enter or Escape ends it.</summary>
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

    void IPressed.PressBegan(Touch touch) => Point(touch, marks: Keys.IsHeld(Key.LeftShift) || Keys.IsHeld(Key.RightShift));

    void IPressed.PressMoved(Touch touch) => Point(touch, marks: true);

    void IPressed.PressEnded(Touch touch) { }

    void IFrameStep.FrameStep()
    {
        var before = written.Text;
        for (var i = 0; i < Keys.Strokes.Count && isWriting; i++)
            Take(Keys.Strokes[i]);
        if (written.Text != before)
            Changed?.Invoke(written.Text);
        if (Touches.All is [{ IsNew: true } touch, ..] && !Rect.Contains(touch.Position))
            End();
    }

    private void Take(Stroke stroke)
    {
        if (stroke.Text.Length > 0)
            written.Write(stroke.Text);
        else if (stroke.IsWithControl)
            TakeCommand(stroke.Key);
        else
            Take(stroke.Key, stroke.IsWithShift);
        line.Show(isWriting);
    }

    private void Take(Key? key, bool marks)
    {
        switch (key)
        {
            case Key.Backspace:
                written.Delete(-1);
                break;
            case Key.Delete:
                written.Delete(1);
                break;
            case Key.Left:
                written.Step(-1, marks);
                break;
            case Key.Right:
                written.Step(1, marks);
                break;
            case Key.Home:
                written.MoveTo(0, marks);
                break;
            case Key.End:
                written.MoveTo(written.Text.Length, marks);
                break;
            case Key.Enter or Key.Escape:
                End();
                break;
        }
    }

    private void TakeCommand(Key? key)
    {
        switch (key)
        {
            case Key.A:
                written.MarkAll();
                break;
            case Key.C or Key.X when written.IsAnyMarked:
                Device.Clipboard = written.Marked;
                if (key == Key.X)
                    written.Write("");
                break;
            case Key.V:
                written.Write(Device.Clipboard.ReplaceLineEndings(" "));
                break;
        }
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
