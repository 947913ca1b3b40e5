namespace Content;

/// <summary>One tab for each number of stars that a tower can have. The line below them opens at the chosen one.</summary>
internal sealed class StarTabs : Piece
{
    private const int Most = 4;
    private const float Width = 212, Gap = 14, LineHeight = 5;

    private static readonly PanelPicture
        lit = new("StarTabs/Chosen", Panels.Yellow with { Radius = 28, Depth = 0, Shadow = 0 }),
        plain = new("StarTabs/Other", Panels.Wood with { Radius = 28, Depth = 0, Shadow = 0 });

    public StarTabs(float lineWidth)
    {
        Rect = new Rect(lineWidth, 92);
        for (var stars = 1; stars <= Most; stars++)
            Add(stars, lineWidth);
        for (var piece = 0; piece < 2; piece++)
        {
            var line = new Panel(Panels.Flat(Colours.Ink)) { Rect = new Rect(0, LineHeight) { At = Spot.BottomLeft, Own = Spot.TopLeft } };
            Children.Add(line);
            Line.Add(line.Rect);
        }
    }

    public List<StarsButton> Buttons { get; } = [];

    public List<Rect> Line { get; } = [];

    private void Add(int stars, float lineWidth)
    {
        var left = (lineWidth - Most * Width - (Most - 1) * Gap) / 2 + (stars - 1) * (Width + Gap);
        var (before, behind) = (Part(0, left), Part(left + Width, lineWidth - left - Width));
        var tab = new StarsButton { starsCount = stars, selectedSprite = lit, unSelectedSprite = plain, mask1RectTransform = before.Rect, mask2RectTransform = behind.Rect };
        Buttons.Add(tab);
        Children.Add(before);
        Children.Add(behind);
        Children.Add(new Image(plain)
        {
            Rect = new Rect(Width, 92) { At = Spot.BottomLeft, X = left }, Components = { new Button(), new PressedButtonAnimation(), tab },
            Children = { new Label(string.Concat(Enumerable.Repeat(Icons.Star.Tag, stars)), Lettering.Number.At(40)) { Rect = new Rect(Length.Full - 16, Length.Full) } },
        });
    }

    /// <summary>Where a piece of the line goes.</summary>
    private static Node Part(float left, float width) => new("LinePart") { Rect = new Rect(width, LineHeight) { At = Spot.BottomLeft, Own = Spot.TopLeft, X = left } };
}
