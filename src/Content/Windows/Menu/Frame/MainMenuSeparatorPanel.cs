namespace Content;

/// <summary>A strip that hangs by its upper edge. It goes on below whatever keeps the rest of the menu off the edges of the screen.</summary>
public sealed class MainMenuSeparatorPanel : Component
{
    private Length ownHeight;

    protected override void Wake()
    {
        ownHeight = Node.Rect.Height;
        Reach();
        View.Changed += Reach;
    }

    protected override void Destroyed() => View.Changed -= Reach;

    private void Reach() => Node.Rect.Height = ownHeight + View.CanvasSize.Y * (1 - View.SafeArea.W / View.Size.Y);
}
