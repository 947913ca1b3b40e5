namespace Content;

/// <summary>The part of the menu in which towers are made better and get their skills.</summary>
public sealed partial class TowersMenuController : MenuPartController
{
    private const string UpgradePlace = "tower_upgrade";

    /// <summary>Also when there was too little to pay with.</summary>
    public event Action? OnUpgradeClicked;

    public event Action? OnSkillsWindowOpened;

    private readonly TowerStage stage = new();
    private List<TowerUnitType> upgradedUnitsByLocationNumber = [];
    private TowersMenuWindow? towersMenuWindow;
    private TowerUnitType currentSelectedUnitType;

    private TowersMenuController()
    {
        menuPartType = MenuPartType.Towers;
        mainVirtualCamera = stage.Camera;
    }

    /// <summary>Null while another part is open.</summary>
    public TowersMenuWindow? TowersMenuWindow => towersMenuWindow.Exists() ? towersMenuWindow : null;

    /// <summary>The tower on the stage; none while another part is open.</summary>
    public TowerUnitType CurrentSelectedUnitType => currentSelectedUnitType;

    /// <summary>Adds its part to the menu.</summary>
    public static Node Build(MainMenuManager menu)
    {
        var towers = new TowersMenuController();
        menu.menuPartControllers.Add(towers);
        towers.stage.Node.Components.Add(towers);
        return towers.stage.Node;
    }

    public override void Initialize() => upgradedUnitsByLocationNumber = TowersInfoManager.AllAvailableTowersNonCached;

    public override void Enter()
    {
        base.Enter();
        var info = new TowersMenuWindowInfo { units = upgradedUnitsByLocationNumber };
        towersMenuWindow = WindowManager.Instance.ShowWindow(WindowType.TowersMenu, info) as TowersMenuWindow;
        if (towersMenuWindow is null)
            return;
        TrySelectUnit(upgradedUnitsByLocationNumber.Find(static type => TowersInfoManager.IsTowerUnitOpened(type, out _)));
        towersMenuWindow.OnCardClicked += TrySelectUnit;
        towersMenuWindow.OnUpgradeClicked += TowersMenuWindow_OnUpgradeClicked;
        towersMenuWindow.OnAbilityButtonClicked += ChooseSkill;
        towersMenuWindow.OnStarButtonChanged += stage.ShowStars;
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
        LevelPreviewScrollModeService.OnScrollModeStart += stage.Clear;
        LevelPreviewScrollModeService.OnScrollModeEnd += stage.Return;
    }

    /// <summary>Takes the pictures of the cards before the player looks at them.</summary>
    protected override void Start()
    {
        if (App.IsDrawn && TowersInfoManager.AreUpgradesOpen)
            Run(PicturesAhead.Take(TowersInfoManager.AllAvailableTowersNonCached.Select(Portraits.Of)));
    }

    protected override void Destroyed()
    {
        LevelPreviewScrollModeService.OnScrollModeStart -= stage.Clear;
        LevelPreviewScrollModeService.OnScrollModeEnd -= stage.Return;
    }

    private void TrySelectUnit(TowerUnitType type)
    {
        if (type == currentSelectedUnitType)
            return;
        stage.Show(type);
        ChangeCamera(stage.CameraFor(type));
        TowersMenuWindow?.ChangeSelectedCard(type);
        currentSelectedUnitType = type;
    }

    private void TowersMenuWindow_OnUpgradeClicked(TowerUnitType type)
    {
        TryUpgrade(type);
        OnUpgradeClicked?.Invoke();
    }

    private void TryUpgrade(TowerUnitType type)
    {
        if (!TowersInfoManager.CanUpgrade(type))
            return;
        var (level, price) = (TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber, TowersInfoManager.GetNextLevel(type)!);
        CurrencyManager.RemoveCurrency(CurrencyType.Money, price.moneyCount, AddingType.PrefsAndUi, UpgradePlace);
        TowerCardsStorage.AddCardsCount(type, -price.cardsCount, UpgradePlace);
        PlexaController.TrackEvent("tower_upgrade", level, level + 1, type.ToSnakeCase(), "");
        TowerCardsStorage.ChangeUpgradeLevel(type, level + 1);
        TowersMenuWindow?.Upgrade();
        stage.Celebrate(level + 1);
        TowerCardsStorage.TellOfUpgrade(type);
    }
}
