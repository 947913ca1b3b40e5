namespace Content;

/// <summary>What was logged until it was opened.</summary>
public sealed class ConsoleScreen : Piece
{
    private readonly Column rows = new() { Gap = 6, Rect = new Rect(Length.Full, Length.Fit) };

    /// <summary>Of the chosen row.</summary>
    private readonly Label message = Sheet.Words(), stackTrace = Sheet.Words();

    public ConsoleScreen()
    {
        stackTrace.Colour = Colour.White.Fade(0.6f);
        Rect = new Rect();
        Components.Add(new Raised(2)); // over the sheet that opens it
        Children.Add(new Sheet("Log", () => Node.Destroy()) { Children = { Sheet.Key("Clear", Clear), message, stackTrace, rows } });
        foreach (var log in QanConsole.Logs)
            rows.Children.Add(new ConsoleItem(log, () => Choose(log)));
    }

    private void Choose(QanConsole.Log log)
    {
        message.Text = log.GetTruncatedMessage();
        stackTrace.Text = log.stackTrace;
    }

    private void Clear()
    {
        QanConsole.ClearLogs();
        rows.Children.Clear();
    }
}
