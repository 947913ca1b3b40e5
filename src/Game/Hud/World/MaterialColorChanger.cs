using System.Globalization;

namespace Game;

/// <summary>Gives a model another colour, but for some of its parts.</summary>
public sealed class MaterialColorChanger : Component
{
    /// <summary>The parts that stay as they are.</summary>
    public List<int> materialsToSave = [];

    /// <param name="hexColor">six digits; with anything else nothing changes</param>
    public void ChangeColor(string hexColor, ModelView renderer) => Repaint(hexColor, renderer, glow: 0);

    /// <param name="hexColor">six digits; with anything else nothing changes</param>
    public void ChangeEmission(string hexColor, ModelView renderer) => Repaint(hexColor, renderer, glow: 1);

    private void Repaint(string hexColor, ModelView renderer, float glow)
    {
        if (hexColor.Length != 6 || !uint.TryParse(hexColor, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var colour))
            return;
        for (var part = 0; part < renderer.Model.Parts; part++)
        {
            if (!materialsToSave.Contains(part))
                renderer.Repaint(part, ((Paint)colour).Lit(glow));
        }
    }
}
