namespace Content;

/// <summary>The part of the menu in which towers are made better and get their skills.</summary>
public sealed partial class TowersMenuController : MenuPartController
{
    private const string UpgradePlace = "tower_upgrade";

    /// <summary>Also when there was too little to pay with.</summary>
    public event Action? OnUpgradeClicked;

    public event Action? OnSkillsWindowOpened;

    /// <summary>On which the towers stand.</summary>
    public required Node stoneVisual;
    public required TowerVisualPreviewController towerVisualPreviewController;

    /// <summary>For towers that need more room than most.</summary>
    public Dictionary<TowerUnitType, VirtualCamera> cameraByTowerType = [];

    private List<TowerUnitType> upgradedUnitsByLocationNumber = [];
    private TowersMenuWindow? towersMenuWindow;
    private TowerUnitType currentSelectedUnitType;

    /// <summary>Null while another part is open.</summary>
    public TowersMenuWindow? TowersMenuWindow => towersMenuWindow.Exists() ? towersMenuWindow : null;

    /// <summary>The tower on the stage; none while another part is open.</summary>
    public TowerUnitType CurrentSelectedUnitType => currentSelectedUnitType;

    public override void Initialize() => upgradedUnitsByLocationNumber = TowersInfoManager.AllAvailableTowersNonCached;

    public override void Enter()
    {
        base.Enter();
        towersMenuWindow = WindowManager.Instance.ShowWindow(WindowType.TowersMenu, new TowersMenuWindowInfo { units = upgradedUnitsByLocationNumber }) as TowersMenuWindow;
        if (towersMenuWindow is null)
            return;
        TrySelectUnit(upgradedUnitsByLocationNumber.Find(static type => TowersInfoManager.IsTowerUnitOpened(type, out _)));
        towersMenuWindow.OnCardClicked += TrySelectUnit;
        towersMenuWindow.OnUpgradeClicked += TowersMenuWindow_OnUpgradeClicked;
        towersMenuWindow.OnAbilityButtonClicked += ChooseSkill;
        towersMenuWindow.OnStarButtonChanged += towerVisualPreviewController.ChangeCurrentVisualUpgrade;
    }

    public override void Exit()
    {
        base.Exit();
        if (ChooseSkillWindow is not null)
            WindowManager.Instance.Hide(WindowType.ChooseAbility);
        TowersMenuWindow?.Hide();
        towersMenuWindow = null;
        currentSelectedUnitType = TowerUnitType.None;
    }

    protected override void Wake()
    {
        base.Wake();
        if (!isEntered)
        {
            foreach (var camera in cameraByTowerType.Values)
                camera.IsOn = false;
        }
        LevelPreviewScrollModeService.OnScrollModeStart += LevelPreviewScrollModeService_OnScrollModeStart;
        LevelPreviewScrollModeService.OnScrollModeEnd += LevelPreviewScrollModeService_OnScrollModeEnd;
    }

    protected override void Destroyed()
    {
        LevelPreviewScrollModeService.OnScrollModeStart -= LevelPreviewScrollModeService_OnScrollModeStart;
        LevelPreviewScrollModeService.OnScrollModeEnd -= LevelPreviewScrollModeService_OnScrollModeEnd;
    }

    private void TrySelectUnit(TowerUnitType type)
    {
        if (type == currentSelectedUnitType)
            return;
        towerVisualPreviewController.RecreateVisual(CommonObjectsData.GetUpgradedUnitData(type).TowerPreviewData);
        TowersMenuWindow?.ChangeSelectedCard(type);
        currentSelectedUnitType = type;
        ChangeCamera(cameraByTowerType.GetValueOrDefault(type) ?? mainVirtualCamera);
    }

    private void TowersMenuWindow_OnUpgradeClicked(TowerUnitType type)
    {
        TryUpgrade(type);
        OnUpgradeClicked?.Invoke();
    }

    private void TryUpgrade(TowerUnitType type)
    {
        var record = TowerCardsStorage.GetTowerCardInfo(type, false);
        var level = record.levelNumber;
        if (TowersInfoManager.IsMaxUpgrades(type) || TowersInfoManager.GetCardLevelInfo(type, level + 1) is not { } price)
            return;
        if (record.cardsCount < price.cardsCount || !CurrencyManager.HasCurrencyValue(CurrencyType.Money, price.moneyCount))
            return;
        CurrencyManager.RemoveCurrency(CurrencyType.Money, price.moneyCount, AddingType.PrefsAndUi, UpgradePlace);
        TowerCardsStorage.AddCardsCount(type, -price.cardsCount, UpgradePlace);
        PlexaController.TrackEvent("tower_upgrade", level, level + 1, type.ToSnakeCase(), "");
        TowerCardsStorage.ChangeUpgradeLevel(type, level + 1);
        TowersMenuWindow?.Upgrade();
        towerVisualPreviewController.PlayUpgradeEffect();
        TowerCardsStorage.TellOfUpgrade(type);
    }

    private void LevelPreviewScrollModeService_OnScrollModeStart()
    {
        towerVisualPreviewController.TryHideCurrentObject();
        stoneVisual.IsOn = false;
    }

    private void LevelPreviewScrollModeService_OnScrollModeEnd() => stoneVisual.IsOn = true;
}
