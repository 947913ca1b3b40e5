namespace Engine;

/// <summary>For developers: a line of text to write in. A press elsewhere or Enter ends it.</summary>
public sealed class TextField : Piece, IClicked, IFrameStep
{
    /// <summary>Letters of a long text that are seen: its first ones, or while somebody writes its last.</summary>
    private const int MostSeen = 32;

    private static readonly Colour marked = 0xFFD84A;

    private readonly Label label;
    private readonly string hint;
    private string text = "";
    private bool isWriting;

    /// <summary>The old text is still there, and the first letter takes its place.</summary>
    private bool isMarked;

    public TextField(string hint = "")
    {
        this.hint = hint;
        label = new Label(hint, Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full - 32, Length.Full) };
        Rect = new Rect(Length.Full, 60);
        Components.Add(new Panel(Plain.Field));
        Children.Add(label);
        Show();
    }

    /// <summary>At each letter.</summary>
    public event Action<string>? Changed;

    /// <summary>When the writing ends.</summary>
    public event Action<string>? Ended;

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    protected override void Disable() => End();

    void IClicked.Clicked(Touch touch)
    {
        isMarked = !isWriting;
        isWriting = Keys.TakesText = true;
        Show();
    }

    void IFrameStep.FrameStep()
    {
        if (!isWriting)
            return;
        if (Keys.Typed.Length > 0)
            Write(isMarked ? Keys.Typed : text + Keys.Typed);
        if (Keys.WasPressed(Key.Backspace) && text.Length > 0)
            Write(text[..^1]);
        if (Keys.WasPressed(Key.Enter) || Touches.All is [{ IsNew: true } touch, ..] && !Rect.Contains(touch.Position))
            End();
    }

    private void Write(string changed)
    {
        isMarked = false;
        Text = changed;
        Show();
    }

    private void End()
    {
        if (!isWriting)
            return;
        isWriting = Keys.TakesText = false;
        Show();
        Ended?.Invoke(text);
    }

    private void Show()
    {
        label.Text = isWriting ? text[Math.Max(0, text.Length - MostSeen)..] + "|" : text.Length > 0 ? text[..Math.Min(text.Length, MostSeen)] : hint;
        label.Colour = isWriting && isMarked ? marked : Colour.White.Fade(isWriting || text.Length > 0 ? 1 : 0.5f);
    }
}
