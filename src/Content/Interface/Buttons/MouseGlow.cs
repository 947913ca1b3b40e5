namespace Content;

/// <summary>Lights up a card or another picture that can be pressed, while the mouse is over it.</summary>
public sealed class MouseGlow(float radius = 38) : Component, IHovered
{
    private Panel? veil;

    void IHovered.Hovered(bool isOver)
    {
        var isLit = isOver && Node.Get<Button>() is { Works: true };
        if (isLit && veil is null)
            Node.Children.Add(veil = new Panel(Panels.Flat(Colours.White.Fade(0.2f)) with { Radius = radius }));
        veil?.IsOn = isLit;
    }
}
