namespace Content;

/// <summary>A mark for a place in the world. Its template starts hidden.</summary>
public class UiAlertAnnouncer : Piece
{
    public required BaseAnimation showHideAnimation;

    /// <summary>They tell the direction while the place is out of view.</summary>
    public List<BasePointer> pointers = [];

    public bool IsShown { get; private set; }

    public void TryShow()
    {
        if (IsShown)
            return;
        IsShown = true;
        showHideAnimation.Show();
    }

    public void TryHide(bool isImmediately = false, Action? callback = null)
    {
        if (!IsShown)
            return;
        IsShown = false;
        showHideAnimation.Hide(isImmediately, callback);
    }

    /// <summary>For good: it cannot be shown again, and destroys itself.</summary>
    public void ForceHide()
    {
        IsShown = true;
        showHideAnimation.Hide(callback: Node.Destroy);
    }

    /// <param name="place">from the middle of the canvas</param>
    public void Put(Vector2 place, bool isInView)
    {
        Rect.AnchoredPosition = place;
        foreach (var pointer in pointers)
        {
            pointer.Node.IsOn = !isInView;
            if (!isInView)
                pointer.RotatePointer(float.RadiansToDegrees(MathF.Atan2(place.Y, place.X)));
        }
    }
}
