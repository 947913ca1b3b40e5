/*
 * Offers the languages by name and, on a choice, changes the language and loads the active scene
 * again.
 */
namespace Content;

/// <summary>Lets the list on its node choose the language.</summary>
public sealed class ChangeLanguageComponent : Component
{
    protected override void Wake()
    {
        var languages = Node.Need<Choice>();
        languages.Options = Enum.GetNames<QanLanguage>();
        // Index and enum value are taken as equal, so the values must run from 0 without gaps.
        languages.Chosen = (int)PlexaController.GetCurrentLanguage();
        languages.Changed += static language =>
        {
            FontManager.ChangeLanguage((QanLanguage)language);
            Scenes.Load(Scenes.Active.Name);
        };
    }
}
