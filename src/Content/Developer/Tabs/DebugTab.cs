namespace Content;

/// <summary>One page of the <see cref="TabsDebugWindow"/>: lines below each other.</summary>
public abstract class DebugTab : Piece
{
    protected DebugTab()
    {
        Rect = new Rect(Length.Full, Length.Fit);
        Components.Add(new Column { Gap = 12 });
    }

    protected void Add(params ReadOnlySpan<Node> lines) => Children.Add(lines);
}
