namespace Engine;

/// <summary>Follows a touch that began on its node and has moved far enough to be more than a tap.</summary>
public interface IDragged
{
    void DragBegan(Touch touch) { }
    void Dragged(Touch touch);
    void DragEnded(Touch touch) { }
}
