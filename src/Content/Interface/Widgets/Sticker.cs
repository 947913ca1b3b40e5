namespace Content;

/// <summary>A small slanted tag on a panel's edge: NEW, FREE.</summary>
public sealed class Sticker : Piece
{
    public Sticker(string text)
    {
        Rect = new Rect(120, 62);
        Node.LocalAngles = new Vector3(0, 0, 4);
        Components.Add(new Panel(Panels.Green with { Radius = 20, Depth = 7, Shadow = 0.25f }));
        Children.Add(new Label(text, Lettering.Number.At(32)) { Rect = new Rect(Length.Full - 28, Length.Full) { Y = 4 } });
    }
}
