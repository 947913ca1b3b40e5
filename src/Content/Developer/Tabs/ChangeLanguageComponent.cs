namespace Content;

/// <summary>All languages that there are names for. Texts that are missing stay English.</summary>
public sealed class ChangeLanguageComponent : Component
{
    public required Choice languagesDropdown;

    protected override void Wake()
    {
        languagesDropdown.Options = Enum.GetNames<QanLanguage>();
        languagesDropdown.Chosen = (int)PlexaController.GetCurrentLanguage();
        languagesDropdown.Changed += static language =>
        {
            FontManager.ChangeLanguage((QanLanguage)language);
            Scenes.Load(Scenes.Active.Name);
        };
    }
}
