namespace Content;

/// <summary>What it tells of the chosen tower.</summary>
public sealed partial class TowersMenuWindow
{
    /// <summary>Both places for skills, and the power that they add to.</summary>
    public void UpdateAbilityButtonView(TowerUnitType type)
    {
        ShowSkills(type);
        ShowPower(type, isNeedAnimate: false);
    }

    private void ShowSkills(TowerUnitType type)
    {
        var level = LevelOf(type);
        var upgrades = TowersInfoManager.FindUpgrades(type)!;
        ShowSkill(firstAbilityButton, TowerSkillsStorage.GetEquippedAbilityForTower(type, 0));
        if (level < upgrades.levelNumberForSecondAbility)
        {
            secondAbilityButton.SetLocked(upgrades.levelNumberForSecondAbility);
            secondAbilityButton.Lock();
        }
        else
        {
            secondAbilityButton.Unlock();
            ShowSkill(secondAbilityButton, TowerSkillsStorage.GetEquippedAbilityForTower(type, 1));
        }
    }

    private static void ShowSkill(SelectAbilityButton place, string key) =>
        place.SetIcon(key.IsNullOrEmpty() ? null : TowersSkills.Instance?.GetAbilityByKey(key)?.CommonAbilityData.Icon);

    private void UpdateView(bool isNeedAnimate)
    {
        var type = selectedTowerUnitType;
        var data = CommonObjectsData.GetUpgradedUnitData(selectedTowerUnitType);
        var record = TowerCardsStorage.GetTowerCardInfo(type, false);
        var next = TowersInfoManager.GetCardLevelInfo(type, record.levelNumber + 1);
        selectedUnitLevelText.SetLevel(record.levelNumber);
        cardImage.Picture = data.UpgradeCardWithOutline;
        towerNameText.Text = data.UnitName;
        ShowSkills(type);
        ShowPower(type, isNeedAnimate);
        ShowPrice(record, next);
        SetupParameters(isNeedAnimate);
    }

    private void ShowPower(TowerUnitType type, bool isNeedAnimate)
    {
        var level = LevelOf(type);
        var upgrades = CommonObjectsData.GetUpgradedUnitData(type).UpgradedTowerController.Authored.defenceUnitUpgrades;
        var power = upgrades.GetCurrentCombatPower(type, level);
        cpUpgradedParameter.InitializeParameters(power, upgrades.GetCurrentCombatPower(type, level + 1) - power, isNeedAnimate, TowersInfoManager.IsMaxUpgrades(type));
    }

    private void ShowPrice(TowerCardSavedInfo record, CardLevelInfo? next)
    {
        isCurrentCardWithMaxLevel = next is null;
        if (next is null)
        {
            selectedUnitLevelText.SetMaxLevel();
            HidePrices();
            return;
        }
        cardsPriceText.SetCount(record.cardsCount, next.cardsCount);
        currencyPriceText.SetCount(next.moneyCount);
        ShowPrices();
        if (record.cardsCount >= next.cardsCount && CurrencyManager.HasCurrencyValue(CurrencyType.Money, next.moneyCount))
            upgradeButton.Unlock();
        else
            upgradeButton.Lock();
    }

    private void ShowPrices()
    {
        foreach (var price in (ReadOnlySpan<UiPriceText>)[cardsPriceText, currencyPriceText])
        {
            if (!price.IsShown)
                price.Show();
        }
        upgradeButton.Show(isNeedUnlock: false);
    }

    private void HidePrices()
    {
        cardsPriceText.Hide();
        currencyPriceText.Hide();
        upgradeButton.Hide();
    }

    private void SetupParameters(bool isNeedAnimate)
    {
        var controller = CommonObjectsData.GetUpgradedUnitData(selectedTowerUnitType).UpgradedTowerController.Authored;
        towerParametersPanel.Setup(controller, currentSelectedStarsButton?.StarsCount ?? 1, selectedTowerUnitUpgradeLevel, isNeedAnimate);
    }

    /// <summary>The open panel lies over the prices.</summary>
    private void TowerParametersPanel_OnMoreStateChanged(bool isOpen)
    {
        if (isCurrentCardWithMaxLevel)
            return;
        if (isOpen)
        {
            HidePrices();
            return;
        }
        ShowPrices();
        upgradeButton.Button.IsOn = !upgradeButton.IsLocked;
    }
}
