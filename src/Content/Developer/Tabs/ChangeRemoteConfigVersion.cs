namespace Content;

/// <summary>Lets the list on its node choose the balance that the game ships with, or one of its presets.</summary>
public sealed class ChangeRemoteConfigVersion : Component
{
    private const int LOAD_SCENE_INDEX = 0;

    protected override void Wake()
    {
        var versions = Node.Need<Choice>();
        var current = PlexaController.PlexaVersion;
        var point = current.LastIndexOf('.') + 1;
        versions.Options = ["As shipped", .. OwnSdk.Presets];
        versions.Chosen = current[point..].ToInt() - 1;
        versions.Changed += index =>
        {
            PlexaController.RequestConfigMigration($"{current[..point]}{index + 1}");
            Scenes.Load(LOAD_SCENE_INDEX);
        };
    }
}
