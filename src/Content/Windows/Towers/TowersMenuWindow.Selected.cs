namespace Content;

/// <summary>What it tells of the chosen tower.</summary>
public sealed partial class TowersMenuWindow
{
    public void ChangeSelectedCard(TowerUnitType type)
    {
        selected?.IsSelected = false;
        selected = TowerUiCards.Find(card => card.TowerUnitType == type);
        if (selected is null)
            return;
        selected.IsSelected = true;
        tabs.Choose(1);
        Refresh(isUpgraded: false);
    }

    /// <summary>The chosen tower has become better.</summary>
    public void Upgrade()
    {
        Refresh(isUpgraded: true);
        selected!.Refresh();
        levelHop.Rebuild();
        price.Rest();
    }

    public void Translate()
    {
        if (selected is not null)
            Refresh(isUpgraded: false);
    }

    /// <summary>Both places for skills, and the power that they add to.</summary>
    public void UpdateAbilityButtonView(TowerUnitType type)
    {
        ShowSkills(type);
        ShowPower(type, isUpgraded: false);
        selected?.Refresh();
    }

    private static int LevelOf(TowerUnitType type) => TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber;

    private void ShowSkills(TowerUnitType type)
    {
        var neededLevel = TowersInfoManager.FindUpgrades(type)!.levelNumberForSecondAbility;
        firstSkill.ShowOpen(SkillOn(0));
        if (LevelOf(type) < neededLevel)
            secondSkill.ShowLocked(neededLevel);
        else
            secondSkill.ShowOpen(SkillOn(1));

        IPicture? SkillOn(int place) => TowerSkillsStorage.GetEquippedAbilityForTower(type, place) is { Length: > 0 } key
            ? TowersSkills.Instance?.GetAbilityByKey(key)?.CommonAbilityData.Icon
            : null;
    }

    private void Refresh(bool isUpgraded)
    {
        var type = selected!.TowerUnitType;
        name.Text = CommonObjectsData.GetUpgradedUnitData(type).UnitName;
        if (TowersInfoManager.IsMaxUpgrades(type))
            levelText.SetMaxLevel();
        else
            levelText.SetLevel(LevelOf(type));
        ShowSkills(type);
        ShowPower(type, isUpgraded);
        price.Show(type);
        ShowParameters(isUpgraded);
    }

    private void ShowPower(TowerUnitType type, bool isUpgraded)
    {
        var level = LevelOf(type);
        var upgrades = CommonObjectsData.GetUpgradedUnitData(type).UpgradedTowerController.Authored.defenceUnitUpgrades;
        var now = upgrades.GetCurrentCombatPower(type, level);
        power.Pattern = LocalizedTexts.CombatPowerPattern;
        power.Show(now, upgrades.GetCurrentCombatPower(type, level + 1) - now, isUpgraded, TowersInfoManager.IsMaxUpgrades(type));
    }

    private void ShowParameters(bool isNeedAnimate)
    {
        if (selected is not { TowerUnitType: var type })
            return;
        var tower = CommonObjectsData.GetUpgradedUnitData(type).UpgradedTowerController.Authored;
        Parameters.Setup(tower, tabs.Stars, LevelOf(type), isNeedAnimate);
    }
}
