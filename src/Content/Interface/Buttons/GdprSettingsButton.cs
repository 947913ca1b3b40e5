namespace Content;

/// <summary>Takes back what the player once agreed to.</summary>
public sealed class GdprSettingsButton : Component
{
    protected override void Wake() => Node.Need<Button>().Clicked += static _ => PlexaController.RevokeGdprConsent();
}
