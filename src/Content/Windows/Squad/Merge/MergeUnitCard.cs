namespace Content;

/// <summary>A soldier's card on the merge screen: in the list, or in one of the slots.</summary>
public sealed class MergeUnitCard : Component, ISprayable
{
    public enum MergeCardState
    {
        /// <summary>Pale: it does not fit.</summary>
        None,
        Available,
        Selected,
    }

    public float activeAlpha = 1, inactiveAlpha = 0.2f;
    public required Group canvasGroup;
    public required UiCombatPowerText uiCombatPowerText;
    public required CustomButton cardMainButton;

    /// <summary>Shown on a chosen one.</summary>
    public required Node selectedObjects;
    public required Image mainBackgroundImage, unitImage;
    public required Label levelText;

    public event Action<MergeUnitCard>? OnMainButtonClicked;

    public string SavedCardKey { get; private set; } = "";
    public PlayerUnitType CharacterType { get; private set; }
    public int CardLevel { get; private set; }
    public RarityType Rarity { get; private set; }
    public MergeCardState CardState { get; private set; }
    public CommonUnitCardData? CommonUnitCardData { get; private set; }

    public void Initialize(CardSavedInfo card)
    {
        CharacterType = card.characterType;
        SavedCardKey = card.key;
        Rarity = card.cardRarity;
        CommonUnitCardData = CommonObjectsData.GetUnitCardData(CharacterType);
        unitImage.Picture = CommonUnitCardData?.UnitSprite;
        mainBackgroundImage.Picture = CommonObjectsData.GetCardRarityData(Rarity).CardUnitBackgroundSprite;
        UpdateCardLevel(card.cardLevel);
    }

    public void UpdateCardLevel(int cardLevel)
    {
        CardLevel = cardLevel;
        levelText.Text = LocalizedTexts.GetLevelText(cardLevel);
        uiCombatPowerText.SetCombatPower(UnitCardsInfoManager.GetCombatPower(CharacterType, cardLevel, Rarity));
    }

    public void SetCardState(MergeCardState cardState)
    {
        CardState = cardState;
        selectedObjects.IsOn = cardState == MergeCardState.Selected;
        cardMainButton.Button.IsOn = cardState != MergeCardState.None;
        canvasGroup.Alpha = cardState == MergeCardState.None ? inactiveAlpha : activeAlpha;
    }

    protected override void Wake() => cardMainButton.OnClick += _ => OnMainButtonClicked?.Invoke(this);
}
