namespace Content;

/// <summary>A mark for a place in the world. It starts hidden.</summary>
public class UiAlertAnnouncer : Piece
{
    private readonly BaseAnimation pop = Appearing.Grow();
    private readonly Marker[] markers;

    public UiAlertAnnouncer(IPicture picture, PanelStyle style) : this(new Marker(picture, style)) { }

    /// <summary>Its looks, one over the other.</summary>
    protected UiAlertAnnouncer(params Marker[] markers)
    {
        this.markers = markers;
        Rect = new Rect(104, 104);
        Components.Add(pop);
        Children.Add(markers);
    }

    public bool IsShown { get; private set; }

    public void TryShow()
    {
        if (IsShown)
            return;
        IsShown = true;
        pop.Show();
    }

    public void TryHide()
    {
        if (!IsShown)
            return;
        IsShown = false;
        pop.Hide();
    }

    /// <summary>For good: it cannot be shown again, and destroys itself.</summary>
    public void ForceHide()
    {
        IsShown = true;
        pop.Hide(callback: Node.Destroy);
    }

    /// <param name="place">from the middle of the canvas</param>
    /// <param name="isInView">otherwise an arrow tells the direction</param>
    /// <param name="way">that direction, if it is not the one from the middle</param>
    public void Put(Vector2 place, bool isInView, Vector2? way = null)
    {
        Rect.AnchoredPosition = place;
        var (x, y) = way is { } known ? (known.X, known.Y) : (place.X, place.Y);
        foreach (var marker in markers)
        {
            marker.Arrow.IsOn = !isInView;
            if (!isInView)
                marker.Arrow.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(y, x)));
        }
    }
}
