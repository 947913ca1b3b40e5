namespace Content;

/// <summary>The upright column of a window. On a wide screen it stands at the right, and leaves the battlefield in the middle to be seen.</summary>
internal sealed class SidePage : Piece
{
    public SidePage()
    {
        Rect = new Rect(View.Column.X, Length.Full);
        Components.Add(new FollowsText(), new Shaped(isWide => Rect.At = isWide ? Spot.Right : Spot.Centre));
    }
}
