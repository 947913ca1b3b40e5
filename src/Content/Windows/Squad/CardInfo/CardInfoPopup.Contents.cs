using System.Globalization;

namespace Content;

/// <summary>What the pop-up shows.</summary>
public sealed partial class CardInfoPopup
{
    public List<UiCharacterParameter> parameterUpgradeInfos = [];
    public required Image unitImage, unitBackgroundImage, upgradeCardImage, rarityTitleImage;
    public required Label rarityTitleText, unitTypeText, levelText;
    public required UiUpgradedParameter combatPowerParameter;
    public Colour maxLevelTextColor = 0xFFC933;
    public BaseLoopAnimation? flareMaxLevelTextAnimation;
    public required BaseAnimation levelTextBounceAnimation;
    public required UiPriceText uiCardsPriceText, uiMoneyPriceText;

    /// <summary>Played at each upgrade.</summary>
    public List<TweenPlayer> upgradeAnimations = [];

    /// <summary>Real seconds from an upgrade until its price changes.</summary>
    public float changeCardsDelay = 0.25f, changePriceDelay = 0.45f;
    public List<AbilityInfoBlock> abilityInfoBlocks = [];

    /// <summary>They go at the last level.</summary>
    public List<Node> priceObjects = [];
    public required Rect backgroundRectTransform;

    /// <summary>Without and with a price.</summary>
    public MinMaxValue backgroundHeight = new();

    public void InitializeCardInfo(UnitCard card, bool isNeedAnimateParameters, bool isNeedAnimatePrices)
    {
        var type = card.CharacterType;
        var level = card.CardLevel;
        var rarity = card.Rarity;
        var next = AbTestController.CardsUpgradesByType.GetCardLevelInfoByType(type, level + 1) ?? new CardLevelInfo();
        var isMaxLevel = UnitCardsInfoManager.IsReachedMaxLevel(type, level);
        ShowWho(card.CommonUnitCardData!, CommonObjectsData.GetCardRarityData(rarity));
        ShowSkills(card.CommonUnitCardData!.SkillsByRarity, rarity);
        ShowPrices(card.UpgradeCardsAmount, next, isNeedAnimatePrices);
        addCardsButton.SetUnitCard(card, string.Create(CultureInfo.InvariantCulture, $"/{next.cardsCount}"));
        levelText.Text = LocalizedTexts.GetLevelText(level);
        SetLocked(sprayInfoButton, !CanBeGivenUp(card));
        SetLocked(upgradeButton, card.UpgradeCardsAmount < next.cardsCount || !CurrencyManager.HasCurrencyValue(CurrencyType.Money, next.moneyCount));
        InitializeUnitParameters(type, level, isNeedAnimateParameters, isMaxLevel);
        if (isMaxLevel)
            ReachedMaxLevel();
        else
            ShowPriceObjects();
        var power = UnitCardsInfoManager.GetCombatPower(type, level, rarity);
        var gain = isMaxLevel ? 0 : UnitCardsInfoManager.GetCombatPower(type, level + 1, rarity) - power;
        combatPowerParameter.InitializeParameters(power, gain, isNeedAnimateParameters, isMaxLevel);
    }

    public void InitializeUnitParameters(PlayerUnitType type, int level, bool isNeedAnimateParameters, bool isMaxUpgrade)
    {
        foreach (var row in parameterUpgradeInfos)
        {
            var bullets = row.CharacterParameterType == CharacterParameterType.Damage ? BulletsOf(type) : 1;
            row.InitializeParameters(
                UnitCardsInfoManager.GetUnitParameterByLevel(type, row.CharacterParameterType, level) * bullets,
                UnitCardsInfoManager.GetParameterSubtractionByUpgrade(type, row.CharacterParameterType, level) * bullets,
                isNeedAnimateParameters, isMaxUpgrade);
        }
    }

    public void ReachedMaxLevel()
    {
        currentCard.ReachedMaxLevel();
        levelText.Text = PlexaController.GetLocalizedString(MAX_LEVEL_KEY);
        levelText.Colour = maxLevelTextColor;
        flareMaxLevelTextAnimation?.StartAnimation();
        HidePriceObjects();
    }

    public void ShowPriceObjects() => SwitchPrice(true, backgroundHeight.maxValue);

    public void HidePriceObjects() => SwitchPrice(false, backgroundHeight.minValue);

    private static void SetLocked(CustomButton button, bool isLocked)
    {
        if (isLocked)
            button.Lock();
        else
            button.Unlock();
    }

    /// <summary>Neither the player's last card nor the last soldier on the field.</summary>
    private static bool CanBeGivenUp(UnitCard card)
    {
        var cards = UnitCardsStorage.UnitsCards;
        return cards.Count > 1 && (!card.IsEquipped || cards.Count(static owned => owned.isEquipped) > 1);
    }

    private int BulletsOf(PlayerUnitType type)
    {
        var soldier = charactersInfo.GetCharactersByWeather(WeatherType.Default)?.Find(soldier => soldier.Authored.CharacterType == type);
        return soldier?.Authored.bulletController?.BulletsCount ?? 1;
    }

    private void ShowWho(CommonUnitCardData unit, CommonCardsRarityData rarity)
    {
        unitImage.Picture = unit.UnitInfoPopupSprite;
        upgradeCardImage.Picture = unit.InfoUpgradeCardSprite;
        unitTypeText.Text = unit.UnitName;
        unitBackgroundImage.Picture = rarity.IconBackground;
        rarityTitleImage.Picture = rarity.TitleFrameBackground;
        rarityTitleText.Text = rarity.Name;
    }

    /// <summary>Those up to the card's rarity are his; of a rarity without a skill he has none.</summary>
    private void ShowSkills(OrderedDictionary<RarityType, SkillData> skills, RarityType rarity)
    {
        var known = MergeUtility.GetAllBefore(skills.Keys, rarity, includeLast: true).Count;
        for (var i = 0; i < abilityInfoBlocks.Count; i++)
        {
            var (step, skill) = i < skills.Count ? (skills.GetAt(i).Key, skills.GetAt(i).Value.skillSettings.FirstOrDefault()) : default;
            abilityInfoBlocks[i].Node.IsOn = skill is not null;
            if (skill is not null)
                abilityInfoBlocks[i].Initialize(CommonObjectsData.GetCardRarityData(step), skill, isLocked: i >= known);
        }
    }

    private void ShowPrices(int cards, CardLevelInfo next, bool isNeedAnimatePrices)
    {
        if (!isNeedAnimatePrices)
        {
            uiCardsPriceText.SetCount(cards, next.cardsCount);
            uiMoneyPriceText.SetCount(next.moneyCount);
            return;
        }
        upgradeAnimations.ForEach(static animation => animation.Rebuild());
        Tweens.Delay(changeCardsDelay, () => uiCardsPriceText.SetCount(cards, next.cardsCount)).SetClock(TweenClock.Real).LinkTo(Node);
        Tweens.Delay(changePriceDelay, () => uiMoneyPriceText.SetCount(next.moneyCount)).SetClock(TweenClock.Real).LinkTo(Node);
    }

    private void SwitchPrice(bool isOn, float height)
    {
        if (isOn)
        {
            levelText.Colour = Colour.White;
            flareMaxLevelTextAnimation?.StopAnimation();
        }
        upgradeButton.Node.IsOn = isOn;
        priceObjects.ForEach(price => price.IsOn = isOn);
        backgroundRectTransform.Height = height;
    }
}
