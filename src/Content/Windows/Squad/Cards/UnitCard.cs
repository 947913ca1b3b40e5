namespace Content;

/// <summary>A soldier's card in the squad's list. Tapped, it opens over its neighbours and offers what can be done with him.</summary>
public sealed class UnitCard : UiCard, ISprayable, ITranslated
{
    /// <summary>An open card lies so high over its neighbours.</summary>
    private const int INHERIT_CANVAS_SORTING_ORDER = 12;

    public required CustomButton cardMainButton;
    public required Image mainBackgroundImage, unitImage, cardsImage;

    /// <summary>Shown while he stands on the field.</summary>
    public required Node equippedMark;

    /// <summary>Played as the buttons come.</summary>
    public required BaseAnimation bounceSelectAnimation;
    public required ITemplate<UnitCardKeys> keysPrefab;
    public required Node keysParent;

    private Raised? inheritCanvas;
    private UnitCardKeys? keys;
    private bool isUpgradeReady, isEquipLocked;

    /// <summary>Whether the buttons are shown now.</summary>
    public event Action<UnitCard, bool>? OnMainButtonClicked;
    public event Action<UnitCard>? OnInfoUpgradeButtonClicked;

    /// <summary>Whether he stood on the field before the press.</summary>
    public event Action<UnitCard, bool>? OnEquipButtonClicked;

    /// <summary>He has come to the field, or left it.</summary>
    public event Action<UnitCard, bool>? OnEquipped;

    /// <summary>Tutorials switch it.</summary>
    public bool CanClickOnCard { get; set; } = true;
    public string SavedCardKey { get; private set; } = "";
    public PlayerUnitType CharacterType { get; private set; }
    public int CardLevel { get; private set; }
    public RarityType Rarity { get; private set; }
    public bool IsEquipped { get; private set; }
    public bool IsButtonsShowed { get; private set; }
    public CommonUnitCardData? CommonUnitCardData { get; private set; }

    /// <summary>What the level after this one costs.</summary>
    public CardLevelInfo? NextCardLevelInfo { get; private set; }
    public CustomButton MainButton => cardMainButton;
    public CustomButton EquipButton => Keys.equipButton.customButton;
    public CustomButton UpgradeButton => Keys.infoUpgradeButton.customButton;

    private UnitCardKeys Keys => keys ??= CreateKeys();

    public void Initialize(CardSavedInfo card)
    {
        CharacterType = card.characterType;
        SavedCardKey = card.key;
        CardLevel = card.cardLevel;
        IsEquipped = card.isEquipped;
        Rarity = card.cardRarity;
        CommonUnitCardData = CommonObjectsData.GetUnitCardData(CharacterType);
        unitImage.Picture = CommonUnitCardData?.UnitSprite;
        cardsImage.Picture = CommonUnitCardData?.UpgradeCardSprite;
        var background = CommonObjectsData.GetCardRarityData(Rarity).CardUnitBackgroundSprite;
        mainBackgroundImage.Picture = background;
        mainBackgroundImage.IsOn = background is not null;
        ShowEquipped();
        ChangeCurrentUpgradeInfo(CharacterType, CardLevel);
        SetCardsCount(UnitCardsStorage.GetUpgradesCardByType(CharacterType), NextCardLevelInfo?.cardsCount ?? 0);
        ChangeLevel(CardLevel);
        if (UnitCardsInfoManager.IsReachedMaxLevel(CharacterType, CardLevel))
            ReachedMaxLevel();
    }

    public void Equip() => SetEquipped(true);

    public void UnEquip() => SetEquipped(false);

    /// <summary>He is one level better. The last level shows itself when he is looked at.</summary>
    public void Upgrade()
    {
        CardLevel++;
        ChangeCurrentUpgradeInfo(CharacterType, CardLevel);
        SetNeededCardsCount(NextCardLevelInfo?.cardsCount ?? 0);
        ChangeLevel(CardLevel);
    }

    public void ShowButtons()
    {
        CreateCanvas();
        if (!IsEquipped)
            UnlockEquipButton();
        IsButtonsShowed = true;
        Keys.showHideAnimation.Show();
        bounceSelectAnimation.Show();
    }

    public void HideButtons()
    {
        DestroyCanvas();
        IsButtonsShowed = false;
        cardMainButton.Unlock();
        keys?.showHideAnimation.Hide();
        bounceSelectAnimation.Hide();
    }

    public void LockEquipButton()
    {
        isEquipLocked = true;
        keys?.equipButton.customButton.Lock();
    }

    public void UnlockEquipButton()
    {
        isEquipLocked = false;
        keys?.equipButton.customButton.Unlock();
    }

    public void ChangeCurrentUpgradeInfo(PlayerUnitType type, int levelNumber) =>
        NextCardLevelInfo = AbTestController.CardsUpgradesByType.GetCardLevelInfoByType(type, levelNumber + 1);

    public void UpdateCombatPower() => SetCombatPower(UnitCardsInfoManager.GetCombatPower(CharacterType, CardLevel, Rarity));

    /// <summary>Its keys.</summary>
    public void Translate()
    {
        ShowEquipped();
        ShowUpgradeReady(isUpgradeReady);
    }

    /// <summary>Lifts it over its neighbours.</summary>
    public void CreateCanvas()
    {
        if (inheritCanvas is null)
            Node.Components.Add(inheritCanvas = new Raised(INHERIT_CANVAS_SORTING_ORDER));
    }

    public void DestroyCanvas()
    {
        inheritCanvas?.Destroy();
        inheritCanvas = null;
    }

    public override void ChangeLevel(int levelNumber)
    {
        base.ChangeLevel(levelNumber);
        UpdateCombatPower();
    }

    public override void ChangeProgress(int upgradeCardsCount, int neededCards)
    {
        base.ChangeProgress(upgradeCardsCount, neededCards);
        ShowUpgradeReady(!IsReachedMaxLevel && upgradeCardsCount >= neededCards);
    }

    public override void ReachedMaxLevel()
    {
        base.ReachedMaxLevel();
        ShowUpgradeReady(false);
    }

    protected override void Wake() => cardMainButton.OnClick += CardMainButton_OnClick;

    private UnitCardKeys CreateKeys()
    {
        var created = keysPrefab.Create(keysParent);
        created.equipButton.ChangeState(!IsEquipped);
        created.infoUpgradeButton.ChangeState(!isUpgradeReady);
        if (isEquipLocked)
            created.equipButton.customButton.Lock();
        created.equipButton.customButton.OnClick += _ => OnEquipButtonClicked?.Invoke(this, IsEquipped);
        created.infoUpgradeButton.customButton.OnClick += _ => OnInfoUpgradeButtonClicked?.Invoke(this);
        return created;
    }

    private void ShowUpgradeReady(bool isReady)
    {
        isUpgradeReady = isReady;
        keys?.infoUpgradeButton.ChangeState(!isReady);
    }

    private void CardMainButton_OnClick(CustomButton button)
    {
        if (!CanClickOnCard)
            return;
        if (IsButtonsShowed)
            HideButtons();
        else
            ShowButtons();
        OnMainButtonClicked?.Invoke(this, IsButtonsShowed);
    }

    private void SetEquipped(bool isEquipped)
    {
        IsEquipped = isEquipped;
        ShowEquipped();
        OnEquipped?.Invoke(this, isEquipped);
    }

    private void ShowEquipped()
    {
        equippedMark.IsOn = IsEquipped;
        keys?.equipButton.ChangeState(!IsEquipped);
    }
}
