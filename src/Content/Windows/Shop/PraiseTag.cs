namespace Content;

/// <summary>A slanted tag on the upper left corner of a card: "×3 Value".</summary>
internal sealed class PraiseTag : Piece
{
    public PraiseTag()
    {
        var back = new Image();
        var times = new Label("", Lettering.Number.At(36)) { Rect = new Rect(Length.Fit, Length.Full) };
        var words = new Label("", Lettering.Tag.At(28)) { Rect = new Rect(Length.Fit, Length.Full) };
        Rect = new Rect(190, 64) { At = Spot.TopLeft, X = -14, Y = 50 };
        Node.LocalAngles = new Vector3(0, 0, 4);
        Components.Add(back);
        Children.Add(new Row { Gap = 8, Rect = new Rect(Length.Full - 20, Length.Full) { Y = 4 }, Children = { times, words } });
        Label = new PackageLabel { parent = Node, image = back, multiplayerText = times, contentText = words };
    }

    public PackageLabel Label { get; }
}
