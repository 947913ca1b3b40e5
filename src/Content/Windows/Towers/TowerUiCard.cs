namespace Content;

/// <summary>A kind of tower in the list. One that the player has not met yet says which level brings it.</summary>
public sealed class TowerUiCard : UiCard, ITranslated
{
    private const float RECT_MASK_HEIGHT_ON_LOCKED_CARD = 300;
    private const string COMPLETE_N_LOCATIONS_PATTERN_KEY = "toweruicard_completelocation";

    public event Action<TowerUiCard>? OnClick;

    public required Image iconImage;

    /// <summary>Which cards it gathers.</summary>
    public required Image cardImage;

    /// <summary>Around the chosen one.</summary>
    public required Node selectedImage;
    public Colour lockedIconMaterial = 0x3A2830;
    public required Label lockedText;

    /// <summary>A locked card is a little shorter.</summary>
    public required Rect rectMaskTransform;
    public List<Node> lockedObjects = [], unlockedObjects = [];
    public required CustomButton mainButton;

    private int openedLocation;

    public TowerUnitType TowerUnitType { get; private set; }

    public void Initialize(TowerUnitType type, IPicture? unitSprite, IPicture? cardSprite)
    {
        TowerUnitType = type;
        iconImage.Picture = unitSprite;
        cardImage.Picture = cardSprite;
        UnSelect();
        ChangeLockState(false);
        UpdateCombatPower();
        mainButton.Button.Clicked += _ => OnClick?.Invoke(this);
    }

    /// <param name="openedLocation">the level that must be won</param>
    public void Lock(int openedLocation)
    {
        mainButton.Lock();
        this.openedLocation = openedLocation;
        Translate();
        ChangeLockState(true);
    }

    public void Translate() => lockedText.Text = PlexaController.GetLocalizedString(COMPLETE_N_LOCATIONS_PATTERN_KEY, openedLocation);

    public void ChangeLockState(bool isLock)
    {
        foreach (var part in unlockedObjects)
            part.IsOn = !isLock;
        foreach (var part in lockedObjects)
            part.IsOn = isLock;
        iconImage.Colour = isLock ? lockedIconMaterial : Colour.White;
        if (isLock)
            rectMaskTransform.Height = RECT_MASK_HEIGHT_ON_LOCKED_CARD;
    }

    public void UpdateCombatPower() => SetCombatPower(CombatPowerUtility.GetTowerCombatPower(TowerUnitType));

    public void UpdateCardInfo(int levelNumber, int cardsCount, int neededCardsCount, bool isMaxLevel)
    {
        SetCardsCount(cardsCount, neededCardsCount);
        UpdateCombatPower();
        ChangeLevel(levelNumber);
        if (isMaxLevel)
            ReachedMaxLevel();
    }

    public void Select() => selectedImage.IsOn = true;

    public void UnSelect() => selectedImage.IsOn = false;
}
