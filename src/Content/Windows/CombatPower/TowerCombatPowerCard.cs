namespace Content;

/// <summary>What one kind of tower is worth.</summary>
public sealed class TowerCombatPowerCard : Component
{
    public required Image iconImage;
    public required UiCombatPowerText combatPowerText;
    public required UiCardLevelText uiCardLevelText;

    public void Initialize(TowerUnitType type, IPicture? sprite)
    {
        iconImage.Picture = sprite;
        combatPowerText.SetCombatPower(CombatPowerUtility.GetTowerCombatPower(type));
        uiCardLevelText.SetLevel(TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber);
    }
}
