namespace Content;

/// <summary>Opens the page on which players are helped.</summary>
public sealed class SupportButton : Component
{
    protected override void Start() => Node.Need<Button>().Clicked += static _ => PlexaController.OpenSupportPage();
}
