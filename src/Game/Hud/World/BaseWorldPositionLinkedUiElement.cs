namespace Game;

/// <summary>Hangs over a place in the world: on the canvas, or in the world itself when it has no rectangle.</summary>
public abstract class BaseWorldPositionLinkedUiElement : Component
{
    public UiElementType elementType;

    public UiElementType ElementType => elementType;
    public Rect? RectTransform => Get<Rect>();

    /// <summary>Only then does it follow its place.</summary>
    public bool IsShowed { get; protected set; }
}
