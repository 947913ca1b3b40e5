namespace Content;

/// <summary>Tells others what a pointer does on its node: for a field that several things follow. One alone is <see cref="IPressed"/> itself.</summary>
public sealed class CustomUiEventPanel : Piece, IPressed, IDragged, IHovered
{
    public event Action<CustomUiEventPanel, Touch>? OnPointerDownEvent, OnPointerDragEvent, OnPointerUpEvent;
    public event Action<CustomUiEventPanel>? OnPointerEnterEvent, OnPointerExitEvent;

    void IPressed.PressBegan(Touch touch) => OnPointerDownEvent?.Invoke(this, touch);

    void IPressed.PressEnded(Touch touch) => OnPointerUpEvent?.Invoke(this, touch);

    void IDragged.Dragged(Touch touch) => OnPointerDragEvent?.Invoke(this, touch);

    void IHovered.Hovered(bool isOver) => (isOver ? OnPointerEnterEvent : OnPointerExitEvent)?.Invoke(this);
}
