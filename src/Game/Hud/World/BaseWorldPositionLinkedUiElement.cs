namespace Game;

/// <summary>Hangs over a place in the world.</summary>
public abstract class BaseWorldPositionLinkedUiElement : Component
{
    public UiElementType elementType;

    public UiElementType ElementType => elementType;
    public Rect RectTransform => field ??= Node.Need<Rect>();

    /// <summary>Only then it is moved.</summary>
    public bool IsShowed { get; set; }
}
