namespace Content;

/// <summary>How far the level is: one mark for each wave, a skull where the boss comes.</summary>
public sealed class WaveBar : Piece
{
    private static readonly PanelStyle ahead = Panels.Wood with { Top = 0x8A5A44, Bottom = 0x6B4234, Radius = 26, Depth = 4, Outline = 4, Shadow = 0 };
    private static readonly PanelStyle next = Panels.Wood with { Radius = 26, Depth = 4, Outline = 4, Shadow = 0 };
    private static readonly PanelStyle cleared = Panels.Green with { Radius = 26, Depth = 4, Outline = 4, Shadow = 0 };

    private readonly List<(Panel Panel, Label Number)> marks = [];
    private readonly Bar bar = new(BarFill.Orange, 0) { Rect = new Rect(Length.Full - 60, 46) { At = Spot.Left } };

    public WaveBar(int waves)
    {
        Rect = new Rect(Length.Full, 84);
        Children.Add(bar);
        for (var wave = 1; wave < waves; wave++)
        {
            var mark = new Panel(ahead) { Rect = new Rect(52, 52) { At = new Vector2(wave / (float)waves, 0.5f), Own = Spot.Centre } };
            var number = new Label($"{wave}", Lettering.Tag.At(27)) { Rect = new Rect(44, 44) { Y = 2 } };
            mark.Children.Add(number);
            bar.Children.Add(mark);
            marks.Add((mark, number));
        }
        Children.Add(new Panel(Panels.Red with { Radius = 52, Depth = 8 })
        {
            Rect = new Rect(104, 104) { At = Spot.Right },
            Children = { new Image(Icons.Skull) { Rect = new Rect(76, 76) { Y = 4 } } },
        });
        Show(0, 0);
    }

    /// <param name="within">share of the running wave that is beaten</param>
    public void Show(int clearedWaves, float within)
    {
        bar.Value = (clearedWaves + within) / (marks.Count + 1);
        for (var i = 0; i < marks.Count; i++)
        {
            marks[i].Panel.Style = i < clearedWaves ? cleared : i == clearedWaves ? next : ahead;
            marks[i].Number.Colour = i < clearedWaves ? Colours.White : 0xE7C9A4;
        }
    }
}
