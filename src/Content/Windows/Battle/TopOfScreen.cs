namespace Content;

/// <summary>What hangs in the middle of the upper edge: below the balances, or between them and the key in the corner where there is room.</summary>
internal sealed class TopOfScreen : Piece
{
    /// <summary>Canvas units by which it rises, and the width of the screen from which on four balances fit beside it.</summary>
    private const float Rise = 106, Broad = 2800;

    public TopOfScreen() => Rect = new Rect(View.Column.X, Length.Full) { At = Spot.Top };

    protected override void Wake()
    {
        Fit();
        View.Changed += Fit;
    }

    protected override void Destroyed() => View.Changed -= Fit;

    private void Fit() => Rect.Y = View.CanvasSize.X < Broad ? 0 : Rise;
}
