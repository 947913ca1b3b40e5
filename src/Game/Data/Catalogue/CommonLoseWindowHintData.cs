namespace Game;

public sealed class CommonLoseWindowHintData
{
    public IPicture? icon;
    public string descriptionKey = "";

    public IPicture? Icon => icon;
    public string Description => PlexaController.GetLocalizedString(descriptionKey);
}
