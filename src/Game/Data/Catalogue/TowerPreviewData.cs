namespace Game;

/// <summary>How a tower stands in the menu. Angles are in degrees.</summary>
public sealed class TowerPreviewData
{
    public ITemplate<VisualObject>? visualObject;
    public Vector3 localOffsetInMenu;
    public Vector3 localEulerAnglesInMenu;
    public Vector3 localScale = Vector3.One;
}
