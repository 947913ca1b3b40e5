namespace Game;

public sealed class CommonCardsRarityData
{
    public string localizationKey = "";
    public IPicture? titleFrameBackground;
    public IPicture? iconBackground;
    public IPicture? cardUnitBackgroundSprite;
    public IPicture? abilityIconBackgroundBorder;
    public Colour rarityColor = Colour.White;

    public IPicture? TitleFrameBackground => titleFrameBackground;
    public IPicture? IconBackground => iconBackground;
    public IPicture? CardUnitBackgroundSprite => cardUnitBackgroundSprite;
    public IPicture? AbilityIconBackgroundBorder => abilityIconBackgroundBorder;
    public Colour RarityColor => rarityColor;
    public string Name => PlexaController.GetLocalizedString(localizationKey);
}
