namespace Content;

/// <summary>The button that pays a reward out.</summary>
public sealed class ClaimButton : Component
{
    public required Button button;
    public required Label buttonText;

    public Button Button => button;

    public void SetText(string text) => buttonText.Text = text;
}
