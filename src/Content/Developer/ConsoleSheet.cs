namespace Content;

/// <summary>The log on the screen.</summary>
internal static class ConsoleSheet
{
    private static readonly TextStyle small = Plain.Text.At(24);

    private static readonly Template<ConsoleItem> row = new("Developer/ConsoleRow", static () =>
    {
        var mark = new Panel(Plain.Chosen) { Rect = new Rect(20, 20) { At = Spot.Left, X = 12 } };
        var message = new Label("", small) { Align = Spot.Left, Rect = new Rect(Length.Full - 130, 40) { At = Spot.TopLeft, X = 44, Y = -4 } };
        var stack = new Label("", small)
        {
            Align = Spot.Left, Colour = Colour.White.Fade(0.5f), Rect = new Rect(Length.Full - 130, 36) { At = Spot.BottomLeft, X = 44, Y = 4 },
        };
        var count = new Label("", small) { Rect = new Rect(80, 40) { At = Spot.Right } };
        return new Button
        {
            Rect = new Rect(Length.Full, 84),
            Components =
            {
                new Panel(Plain.Button), new ClipArea(),
                new ConsoleItem { roundImage = mark, messageText = message, stacktraceText = stack, countText = count },
            },
            Children = { mark, message, stack, count },
        };
    });

    public static readonly Template<ConsoleScreen> Template = new("Developer/Console", static () =>
    {
        var sheet = new Sheet("Log");
        var rows = new Column { Gap = 6, Rect = new Rect(Length.Full, Length.Fit) };
        var clear = Sheet.Key("Clear");
        var message = new Label("", small) { Wraps = true, Align = Spot.TopLeft, Rect = new Rect(Length.Full, Length.Fit) };
        var stack = new Label("", small) { Wraps = true, Align = Spot.TopLeft, Colour = Colour.White.Fade(0.6f), Rect = new Rect(Length.Full, Length.Fit) };
        foreach (var piece in (Node[])[clear, message, stack, rows])
            sheet.Children.Add(piece);
        sheet.Components.Add(new ConsoleScreen
        {
            consoleItemPrefab = row, content = rows, messageText = message, stacktraceText = stack, closeButton = sheet.Close, clearButton = clear,
        });
        return sheet;
    });
}
