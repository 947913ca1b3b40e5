namespace Game;

/// <summary>Lets a tower that is not open yet look like a locked one.</summary>
public sealed class TowerPreviewVisual : Component
{
    public ModelView[] renderers = [];

    public void SetLockedMaterial(Look lockedLook)
    {
        foreach (var renderer in renderers)
            renderer.Look = lockedLook;
    }
}
