namespace Content;

/// <summary>The menu's parts at the bottom of the screen. The chosen one stands up out of the bar.</summary>
public sealed class TabBar : Piece
{
    public const float Height = 190;

    private const float ChosenWidth = 318, Edge = 12;

    private static readonly PanelStyle chosenStyle = Panels.Yellow with { Radius = 32, Depth = 11, Shadow = 0.35f };
    private static readonly PanelStyle otherStyle = Panels.Wood with { Top = 0xDF9C58, Bottom = 0xBE7238, Radius = 32, Depth = 11, Shadow = 0 };

    private readonly List<PushButton> tabs = [];
    private readonly List<(Image Icon, Label Name)> faces = [];

    public TabBar(params ReadOnlySpan<(IPicture Icon, string Name)> parts)
    {
        Rect = new Rect(Length.Full, Height) { At = Spot.Bottom };
        Children.Add(new Panel(Panels.Wood with { Radius = 30, Depth = 0, Outline = 6, Gloss = 0.14f })
        {
            CatchesPresses = true, Rect = new Rect(Length.Full + 60, Length.Full + 20) { Y = -24 },
        });
        foreach (var (icon, name) in parts)
        {
            var face = (Icon: new Image(icon), Name: new Label(name, Lettering.Number));
            var tab = new PushButton(otherStyle) { Name = name, Sound = ButtonSounds.Tab, Children = { face.Icon, face.Name } };
            faces.Add(face);
            tabs.Add(tab);
            Children.Add(tab);
        }
        Choose(0);
    }

    public IReadOnlyList<PushButton> Tabs => tabs;

    public void Choose(int chosen)
    {
        var width = (View.CanvasSize.X - ChosenWidth - Edge * 2) / (tabs.Count - 1);
        var x = Edge;
        for (var i = 0; i < tabs.Count; i++)
        {
            var isChosen = i == chosen;
            var room = isChosen ? ChosenWidth : width;
            tabs[i].Panel.Style = isChosen ? chosenStyle : otherStyle;
            tabs[i].Rect = new Rect(room - 10, isChosen ? 196 : 150) { At = Spot.BottomLeft, X = x + 5, Y = isChosen ? 12 : 10 };
            var side = isChosen ? 156 : 92;
            faces[i].Icon.Rect = new Rect(side, side) { At = Spot.Top, Y = isChosen ? 34 : -10 };
            faces[i].Name.Rect = new Rect(Length.Full - 20, 54) { At = Spot.Bottom, Y = 6 };
            faces[i].Name.LetterSize = isChosen ? 44 : 33;
            x += room;
        }
    }
}
