namespace Game;

/// <summary>What all levels share.</summary>
public sealed class CommonLevelSettings : SettingsAssetSingleton<CommonLevelSettings>
{
    public ModeType[] helpBombControllerModes = [ModeType.TowerDefenceMode];
    public ModeType[] helpBomberPlaneModes = [ModeType.TowerDefenceMode];
    public ShowInfo upgradedUnitShowInfo = new();
    public SaveChestsCurrencySettings saveChestsCurrencySettings = new();

    public ModeType[] HelpBombControllerModes => helpBombControllerModes;
    public ModeType[] HelpBomberPlaneModes => helpBomberPlaneModes;
    public ShowInfo UpgradedUnitShowInfo => upgradedUnitShowInfo;
    public SaveChestsCurrencySettings SaveChestsCurrencySettings => saveChestsCurrencySettings;
}
