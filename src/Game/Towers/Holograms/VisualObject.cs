namespace Game;

/// <summary>A model without its life: for holograms and previews.</summary>
public class VisualObject : Component
{
    /// <summary>Those that are cut and turned into ghosts.</summary>
    public List<ModelView> renderers = [];
    public UpgradedSkinComponent? upgradedSkinComponent;

    /// <param name="upgradeNumber">0 for the look with which it is built</param>
    public void ChangeUpgrade(int upgradeNumber)
    {
        if (upgradeNumber == 0)
            SetDefaultSkin();
        else
            upgradedSkinComponent?.UpgradeApplied(upgradeNumber, false);
    }

    public void SetDefaultSkin() => upgradedSkinComponent?.SetDefaultSkin();

    public void SetMaterial(Look material)
    {
        foreach (var renderer in renderers)
            renderer.Look = material;
    }

    /// <summary>Metres above its foot.</summary>
    public void SetCutHeight(float height)
    {
        foreach (var renderer in renderers)
            renderer.Look.CutHeight = height;
    }
}
