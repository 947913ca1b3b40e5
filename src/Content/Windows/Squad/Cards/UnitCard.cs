namespace Content;

/// <summary>A soldier's card in the squad's list. Tapped, it opens over its neighbours and offers what can be done with him.</summary>
public sealed class UnitCard : UiCard, ISprayable, ITranslated
{
    public const float Width = 226, Height = 303;

    /// <summary>How far the keys of an open card reach below it.</summary>
    public const float Tray = 190;

    /// <summary>An open card lies so high over its neighbours.</summary>
    private const int OverNeighbours = 12;

    /// <summary>Seen while he stands on the field.</summary>
    private readonly Image standing = new(Icons.Check) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = 16, Y = 18 } };
    private readonly Node below = new("Keys") { Rect = new Rect() };

    private readonly ScaleAnimation growth = new()
    {
        beginScale = 1, endScale = 1.05f,
        showUiAnimationInfo = new(0.16f, 0) { ease = Ease.OutBack, isNeedIgnoreTimeScale = true },
        hideUiAnimationInfo = new(0.1f, 0) { isNeedIgnoreTimeScale = true },
    };

    private Raised? raised;
    private UnitCardKeys? keys;
    private bool isUpgradeReady, isEquipLocked;

    public UnitCard() : base(RarityType.Common, Width)
    {
        Components.Add(MainButton, growth, new MouseGlow());
        Children.Add(below);
        below.Order = 0;
        Children.Add(standing);
        MainButton.OnClick += static _ => CardSounds.Lifted.Play();
        MainButton.OnClick += MainButton_OnClick;
        MainButton.Button.TakesDoubleClickAsOne = true;
    }

    /// <summary>Whether the buttons are shown now.</summary>
    public event Action<UnitCard, bool>? OnMainButtonClicked;
    public event Action<UnitCard>? OnInfoUpgradeButtonClicked;

    /// <summary>Whether he stood on the field before the press.</summary>
    public event Action<UnitCard, bool>? OnEquipButtonClicked;

    /// <summary>He has come to the field, or left it.</summary>
    public event Action<UnitCard, bool>? OnEquipped;

    public string SavedCardKey { get; private set; } = "";
    public PlayerUnitType CharacterType { get; private set; }
    public int CardLevel { get; private set; }
    public RarityType Rarity { get; private set; }
    public bool IsEquipped { get; private set; }
    public bool IsButtonsShowed { get; private set; }
    public CommonUnitCardData? CommonUnitCardData { get; private set; }

    /// <summary>What the level after this one costs; null for the last one.</summary>
    public CardLevelInfo? NextCardLevelInfo { get; private set; }
    public CustomButton MainButton { get; } = new();
    public CustomButton EquipButton => Keys.Equip;
    public CustomButton UpgradeButton => Keys.Look;

    /// <summary>Most cards are never opened.</summary>
    private UnitCardKeys Keys => keys ??= CreateKeys();

    public void Initialize(CardSavedInfo card)
    {
        CharacterType = card.characterType;
        SavedCardKey = card.key;
        IsEquipped = card.isEquipped;
        Rarity = card.cardRarity;
        CommonUnitCardData = CommonObjectsData.GetUnitCardData(CharacterType);
        Figure.Picture = CommonUnitCardData?.UnitSprite;
        Gathered.Picture = CommonUnitCardData?.UpgradeCardSprite;
        Frame.Picture = CommonObjectsData.GetCardRarityData(Rarity).CardUnitBackgroundSprite;
        ShowEquipped();
        ChangeLevel(card.cardLevel);
        ShowProgress();
    }

    public void Equip() => SetEquipped(true);

    public void UnEquip() => SetEquipped(false);

    /// <summary>He is one level better.</summary>
    public void Upgrade()
    {
        ChangeLevel(CardLevel + 1);
        ShowProgress();
    }

    public void ShowButtons()
    {
        if (raised is null)
            Components.Add(raised = new Raised(OverNeighbours));
        IsButtonsShowed = true;
        Keys.Unfolding.Show();
        growth.Show();
    }

    public void HideButtons()
    {
        raised?.Destroy();
        raised = null;
        IsButtonsShowed = false;
        keys?.Unfolding.Hide();
        growth.Hide();
    }

    public void LockEquipButton(bool isLocked)
    {
        isEquipLocked = isLocked;
        keys?.Equip.SetLocked(isLocked);
    }

    /// <summary>Its keys.</summary>
    public void Translate()
    {
        ShowEquipped();
        ShowUpgradeReady(isUpgradeReady);
    }

    public override void ChangeLevel(int levelNumber)
    {
        base.ChangeLevel(levelNumber);
        CardLevel = levelNumber;
        NextCardLevelInfo = UnitCardsInfoManager.GetNextLevel(CharacterType, levelNumber);
        SetCombatPower(UnitCardsInfoManager.GetCombatPower(CharacterType, levelNumber, Rarity));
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

    private void ShowProgress()
    {
        if (NextCardLevelInfo is { } next)
            SetCardsCount(UnitCardsStorage.GetUpgradesCardByType(CharacterType), next.cardsCount);
        else
            ReachedMaxLevel();
    }

    private UnitCardKeys CreateKeys()
    {
        var created = new UnitCardKeys();
        below.Children.Add(created);
        created.Equip.OnClick += _ => OnEquipButtonClicked?.Invoke(this, IsEquipped);
        created.Look.OnClick += _ => OnInfoUpgradeButtonClicked?.Invoke(this);
        created.Equip.IsSecond = IsEquipped;
        created.Look.IsSecond = isUpgradeReady;
        created.Equip.SetLocked(isEquipLocked);
        return created;
    }

    private void ShowUpgradeReady(bool isReady)
    {
        isUpgradeReady = isReady;
        keys?.Look.IsSecond = isReady;
    }

    private void MainButton_OnClick(CustomButton button)
    {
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
        standing.IsOn = IsEquipped;
        keys?.Equip.IsSecond = IsEquipped;
    }
}
