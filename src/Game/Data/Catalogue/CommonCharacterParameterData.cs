namespace Game;

public sealed class CommonCharacterParameterData
{
    public IPicture? upgradeIconSprite;
    public string nameKey = "";

    public string Name => PlexaController.GetLocalizedString(nameKey);
}
