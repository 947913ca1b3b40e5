namespace Content;

/// <summary>Translates the label on its node, whatever its size was meant to be: from then on it fits its place.</summary>
public sealed class UiLocalizationItemText : LocalizationItemRichText
{
    public override void Translate()
    {
        Node.Need<Label>().ShrinksToFit = true;
        base.Translate();
    }
}
