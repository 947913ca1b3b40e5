namespace Engine;

/// <summary>Hears when the mouse or a touch comes over its node, and when it goes.</summary>
public interface IHovered
{
    void Hovered(bool isOver);
}
