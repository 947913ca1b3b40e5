namespace Content;

/// <summary>Opens the page on which players are helped.</summary>
public sealed class SupportButton : Component
{
    /// <summary>The one on its node, unless set.</summary>
    public Button? button;

    protected override void Start() => (button ?? Node.Need<Button>()).Clicked += static _ => PlexaController.OpenSupportPage();
}
