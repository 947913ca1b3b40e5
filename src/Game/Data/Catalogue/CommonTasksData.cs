namespace Game;

public sealed class CommonTasksData
{
    public string descriptionPatternKey = "";
    public IPicture? icon;

    public string DescriptionPattern => PlexaController.GetLocalizedString(descriptionPatternKey);
}
