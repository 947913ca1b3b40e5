namespace Content;

/// <summary>Plays with the balance that the game ships with, or with one of its presets.</summary>
public sealed class ChangeRemoteConfigVersion : Component
{
    private const int LOAD_SCENE_INDEX = 0;

    public required Choice versionDropdown;

    protected override void Wake()
    {
        var current = PlexaController.PlexaVersion;
        var point = current.LastIndexOf('.') + 1;
        versionDropdown.Options = ["As shipped", .. OwnSdk.Presets];
        versionDropdown.Chosen = current[point..].ToInt() - 1;
        versionDropdown.Changed += index =>
        {
            PlexaController.RequestConfigMigration($"{current[..point]}{index + 1}");
            Scenes.Load(LOAD_SCENE_INDEX);
        };
    }
}
