namespace Content;

/// <summary>Shows one tower on the stage of the menu. The next one grows while the last one still shrinks.</summary>
public sealed class TowerVisualPreviewController : Component
{
    /// <summary>The shown tower has become better.</summary>
    public event Action<VisualObject>? OnUpgradeShown;

    public required Node visualParent;
    public TweenAnimationInfo showVisualAnimationInfo = new(), hideVisualAnimationInfo = new();
    public EffectGenerationInfo upgradeEffectGenerateInfo = new();

    private VisualObject? createdObject;

    public void RecreateVisual(TowerPreviewData data)
    {
        TryHideCurrentObject();
        createdObject = data.visualObject?.Create(visualParent);
        if (createdObject?.Node is not { } node)
            return;
        node.LocalPosition = data.localOffsetInMenu;
        node.LocalAngles = data.localEulerAnglesInMenu;
        node.LocalScale = Vector3.Zero;
        showVisualAnimationInfo.Setup(node.ScaleTo(data.localScale, showVisualAnimationInfo.Duration), node).SetId(node);
    }

    public void TryHideCurrentObject()
    {
        if (!createdObject.Exists())
            return;
        var node = createdObject.Node;
        createdObject = null;
        Tweens.Kill(node);
        hideVisualAnimationInfo.Setup(node.ScaleTo(0, hideVisualAnimationInfo.Duration), node).SetId(node).OnDone(node, static node => node.Destroy());
    }

    public void PlayUpgradeEffect()
    {
        upgradeEffectGenerateInfo.CreateAndPlayEffect();
        if (createdObject.Exists())
            OnUpgradeShown?.Invoke(createdObject);
    }

    public void ChangeCurrentVisualUpgrade(int starsCount)
    {
        if (createdObject.Exists())
            createdObject.ChangeUpgrade(starsCount - 1);
    }
}
