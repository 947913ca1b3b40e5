namespace Content;

/// <summary>One row of the <see cref="ConsoleScreen"/>.</summary>
public sealed class ConsoleItem : Component
{
    /// <summary>Has the colour of the entry's kind.</summary>
    public required Painted roundImage;
    public required Label messageText, stacktraceText, countText;

    private QanConsole.Log? currentLog;

    /// <summary>With the whole stack, and the message.</summary>
    public event Action<string, string>? OnChoose;

    public void SetUp(QanConsole.Log log)
    {
        currentLog = log;
        roundImage.Colour = log.type switch
        {
            LogKind.Error => 0xFF4040,
            LogKind.Warning => 0xFFEB04,
            _ => 0x4080FF,
        };
        messageText.Text = log.GetTruncatedMessage();
        stacktraceText.Text = log.GetTruncatedStackTrace();
        countText.Text = log.duplicateCount > 1 ? $"{log.duplicateCount}" : "";
    }

    protected override void Wake() => Node.Need<Button>().Clicked += _ => OnChoose?.Invoke(currentLog!.stackTrace, currentLog.GetTruncatedMessage());
}
