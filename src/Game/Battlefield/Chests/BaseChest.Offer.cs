namespace Game;

/// <summary>The sign that says what it holds.</summary>
public partial class BaseChest
{
    public ITemplate<RewardedChestView>? chestViewPrefab;

    /// <summary>Over which it hangs.</summary>
    public Node? linkedUiPositionTransform;

    protected RewardedChestView? chestLinkedUiElement;
    private Vector3 uiElementStartScale;

    /// <summary>It is about to fall from the sky.</summary>
    public virtual void PrepareToLandOnParachute()
    {
        TryToAddLinkedUiElement();
        if (chestLinkedUiElement is not { } view)
            return;
        uiElementStartScale = view.Node.LocalScale;
        view.Node.LocalScale = Vector3.Zero;
    }

    public virtual void OnLandParachute() => chestLinkedUiElement?.Node.LocalScale = uiElementStartScale;

    protected void TryToAddLinkedUiElement()
    {
        if (chestViewPrefab is null || chestLinkedUiElement is not null || linkedUiPositionTransform is null || !WorldPositionLinkedUiElements.IsInstanceExist)
            return;
        WorldPositionLinkedUiElements.Instance.TryAddUiElement(linkedUiPositionTransform, chestViewPrefab, out var view);
        view.Initialize(ResourcesToDrop);
        chestLinkedUiElement = view;
    }

    protected void TryToRemoveLinkedUiElement()
    {
        if (chestLinkedUiElement is null)
            return;
        WorldPositionLinkedUiElements.Instance.TryRemoveElement(linkedUiPositionTransform, chestLinkedUiElement);
        chestLinkedUiElement = null;
    }
}
