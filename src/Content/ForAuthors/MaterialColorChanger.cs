using System.Globalization;

namespace Content;

/// <summary>Gives a model another colour, except for the parts that keep theirs.</summary>
public sealed class MaterialColorChanger : Component
{
    /// <summary>Painted parts of the model.</summary>
    public List<int> materialsToSave = [];

    /// <param name="hexColor">six digits: red, green and blue. Anything else changes nothing</param>
    public void ChangeColor(string hexColor, ModelView renderer) => Paint(hexColor, renderer, glow: 0);

    /// <summary>The same with a colour that shines by itself.</summary>
    public void ChangeEmission(string hexColor, ModelView renderer) => Paint(hexColor, renderer, glow: 1);

    private void Paint(string hexColor, ModelView renderer, float glow)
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
