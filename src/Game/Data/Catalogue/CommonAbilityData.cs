namespace Game;

/// <summary>A skill.</summary>
public sealed class CommonAbilityData
{
    public IPicture? icon;
    public string nameKey = "";
    public string descriptionPatternKey = "";

    public IPicture? Icon => icon;
    public string Name => PlexaController.GetLocalizedString(nameKey);

    /// <summary>Each skill fills in its own numbers.</summary>
    public string DescriptionPattern => PlexaController.GetLocalizedString(descriptionPatternKey);
}
