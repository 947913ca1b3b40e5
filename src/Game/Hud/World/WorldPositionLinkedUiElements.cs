namespace Game;

/// <summary>Keeps elements over places in the world, once a frame, when the cameras stand.</summary>
public sealed class WorldPositionLinkedUiElements : Singleton<WorldPositionLinkedUiElements>, ILateStep
{
    private static readonly Vector2 outOfSight = new(-1000);

    /// <summary>Hang at the canvas's lower left corner. Without one, elements hang on the own node.</summary>
    public Node? healthBarsParent, popUpsParent;

    /// <summary>In canvas units.</summary>
    public Vector2 healthbarsOffset = new(0, 1), popUpsOffset = new(0, -1);

    private readonly List<Link> links = [];

    /// <summary>Always true. The element comes from its pool, and is out of sight until it is shown.</summary>
    public bool TryAddUiElement<T>(Node targetTransform, ITemplate<T> element, out T worldPositionLinkedUiElement) where T : BaseWorldPositionLinkedUiElement
    {
        worldPositionLinkedUiElement = Pool.Take(element, GetParentByElementType(element.Authored.ElementType));
        if (worldPositionLinkedUiElement.RectTransform is null)
            worldPositionLinkedUiElement.Node.Position = targetTransform.Position;
        else
            UpdateUiElementPosition(outOfSight, worldPositionLinkedUiElement, targetTransform.WorldScale);
        links.Add(new Link(targetTransform, worldPositionLinkedUiElement));
        return true;
    }

    /// <summary>The element goes back to its pool. False if the two were not linked.</summary>
    public bool TryRemoveElement(Node? targetTransform, BaseWorldPositionLinkedUiElement uiElement)
    {
        if (targetTransform is null || !links.Remove(new Link(targetTransform, uiElement)))
            return false;
        Pool.Return(uiElement.Node);
        return true;
    }

    public Node GetParentByElementType(UiElementType type) => type switch
    {
        UiElementType.HealthBar => healthBarsParent,
        UiElementType.Popup => popUpsParent,
        _ => null,
    } ?? Node;

    /// <summary>From the canvas's lower left corner.</summary>
    public static Vector2 GetCanvasPosition(Vector3 worldPosition) => Cameras.Main?.ToCanvas(worldPosition) ?? outOfSight;

    /// <summary>Pop-ups are as large as their place is scaled.</summary>
    public void UpdateUiElementPosition(Vector2 newAnchoredPosition, BaseWorldPositionLinkedUiElement uiElement, Vector3 targetTransformLossyScale)
    {
        uiElement.RectTransform!.AnchoredPosition = newAnchoredPosition + uiElement.ElementType switch
        {
            UiElementType.HealthBar => healthbarsOffset,
            UiElementType.Popup => popUpsOffset,
            _ => Vector2.Zero,
        };
        if (uiElement.ElementType == UiElementType.Popup)
            uiElement.Node.LocalScale = targetTransformLossyScale;
    }

    /// <summary>Whoever was destroyed without a word leaves his elements to the pool.</summary>
    void ILateStep.LateStep()
    {
        for (var i = links.Count - 1; i >= 0; i--)
        {
            var (place, element) = links[i];
            if (!place.Exists() || !element.Exists())
            {
                links.RemoveAt(i);
                Pool.Return(element.Node);
            }
            else if (element is { IsShowed: true, RectTransform: null })
            {
                element.Node.Position = place.Position;
            }
            else if (element.IsShowed)
            {
                UpdateUiElementPosition(GetCanvasPosition(place.Position), element, place.WorldScale);
            }
        }
    }

    private readonly record struct Link(Node Place, BaseWorldPositionLinkedUiElement Element);
}
