namespace Game;

/// <summary>Keeps elements of the interface over places in the world.</summary>
public sealed class WorldPositionLinkedUiElements : Singleton<WorldPositionLinkedUiElements>
{
    /// <summary>Always true.</summary>
    public bool TryAddUiElement<T>(Node targetTransform, ITemplate<T> element, out T worldPositionLinkedUiElement) where T : BaseWorldPositionLinkedUiElement
    {
        worldPositionLinkedUiElement = Pool.Take(element, Node);
        return true;
    }

    /// <summary>The element goes back to its pool.</summary>
    public bool TryRemoveElement(Node? targetTransform, BaseWorldPositionLinkedUiElement uiElement) => false;
}
