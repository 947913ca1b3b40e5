namespace Game;

public sealed class CommonTasksData
{
    public string descriptionPatternKey = "";

    public string DescriptionPattern => PlexaController.GetLocalizedString(descriptionPatternKey);
}
