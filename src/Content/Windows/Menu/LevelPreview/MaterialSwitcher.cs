namespace Content;

/// <summary>Gives a model another look, and its own one back.</summary>
public sealed class MaterialSwitcher : Component
{
    /// <summary>The one on its node, unless set.</summary>
    public ModelView? renderer;
    public Look defaultSwitchMaterial = new();

    private Look? originalMaterial;

    public void Switch(bool isSwitched)
    {
        renderer ??= Node.Need<ModelView>();
        originalMaterial ??= renderer.Look;
        renderer.Look = isSwitched ? defaultSwitchMaterial : originalMaterial.Value;
    }
}
