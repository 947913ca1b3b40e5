namespace Content;

/// <summary>One row of the <see cref="ConsoleScreen"/>: an entry in short, with a spot in the colour of its kind.</summary>
public sealed class ConsoleItem : Piece
{
    private static readonly TextStyle small = Plain.Text.At(24);

    public ConsoleItem(QanConsole.Log log, Action choose)
    {
        Rect = new Rect(Length.Full, 84);
        Components.Add(new Button { Action = choose }, new Panel(Plain.Button), new ClipArea());
        Children.Add(
            new Panel(Plain.Chosen) { Colour = ColourOf(log.type), Rect = new Rect(20, 20) { At = Spot.Left, X = 12 } },
            new Label(log.GetTruncatedMessage(), small) { Align = Spot.Left, Rect = new Rect(Length.Full - 130, 40) { At = Spot.TopLeft, X = 44, Y = -4 } },
            new Label(log.GetTruncatedStackTrace(), small)
            {
                Align = Spot.Left, Colour = Colour.White.Fade(0.5f), Rect = new Rect(Length.Full - 130, 36) { At = Spot.BottomLeft, X = 44, Y = 4 },
            },
            new Label(log.duplicateCount > 1 ? $"{log.duplicateCount}" : "", small) { Rect = new Rect(80, 40) { At = Spot.Right } });
    }

    private static Colour ColourOf(LogKind kind) => kind switch
    {
        LogKind.Error => 0xFF4040,
        LogKind.Warning => 0xFFEB04,
        _ => 0x4080FF,
    };
}
