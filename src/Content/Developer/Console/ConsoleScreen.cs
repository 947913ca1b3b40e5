namespace Content;

/// <summary>What was logged until it was opened.</summary>
public sealed class ConsoleScreen : Component
{
    public required ITemplate<ConsoleItem> consoleItemPrefab;

    /// <summary>The rows hang below this node.</summary>
    public required Node content;

    /// <summary>Of the chosen row.</summary>
    public required Label stacktraceText, messageText;
    public required Button closeButton, clearButton;

    private readonly List<ConsoleItem> consoleItems = [];

    public void FillScrollView()
    {
        foreach (var log in QanConsole.Logs)
        {
            var item = consoleItemPrefab.Create(content);
            item.SetUp(log);
            item.OnChoose += NewItem_OnChoose;
            consoleItems.Add(item);
        }
    }

    public void NewItem_OnChoose(string stacktraceMessage, string bodyMessage)
    {
        stacktraceText.Text = stacktraceMessage;
        messageText.Text = bodyMessage;
    }

    protected override void Wake()
    {
        FillScrollView();
        closeButton.Clicked += _ => Node.Destroy();
        clearButton.Clicked += _ => Clear();
    }

    private void Clear()
    {
        foreach (var item in consoleItems)
            item.Node.Destroy();
        consoleItems.Clear();
        QanConsole.ClearLogs();
    }
}
