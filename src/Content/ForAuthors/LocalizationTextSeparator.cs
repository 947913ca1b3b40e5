namespace Content;

/// <summary>Spreads the lines of one text over several labels, each of which finds its own size. What is left over goes into the last one.</summary>
public sealed class LocalizationTextSeparator : Component
{
    public string key = "";
    public List<Label> texts = [];

    protected override void Wake()
    {
        if (texts.Count == 0)
            return;
        var lines = PlexaController.GetLocalizedString(key).Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            var label = texts[Math.Min(i, texts.Count - 1)];
            if (i < texts.Count)
                label.Text = lines[i];
            else
                label.Text += (label.Text.Length > 0 ? " " : "") + lines[i];
        }
    }
}
