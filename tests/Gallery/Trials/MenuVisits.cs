namespace Gallery;

/// <summary>The menu as players find it who have come far.</summary>
internal static class MenuVisits
{
    private static readonly PlayerUnitType[] kinds =
    [
        PlayerUnitType.Soldier, PlayerUnitType.Sniper, PlayerUnitType.Shotgun, PlayerUnitType.MiniGun, PlayerUnitType.RocketBomber,
        PlayerUnitType.GrenadeBomber, PlayerUnitType.PlasmaGun, PlayerUnitType.Robot, PlayerUnitType.BoomerangThrower,
    ];

    public static readonly Exhibit[] Exhibits =
    [
        Of("Menu with five soldiers", 7, 5), Of("Menu with nine soldiers", 24, 9, OpenEverything),
        Of("Power of nine", 24, 9, LookAtPower) with { BestMoment = 4 }, Of("Power of five", 7, 5, LookAtPower) with { BestMoment = 4 },
        Of("Menu from part to part", 14, 9, static () => BaseWindow.OnShow += static window =>
        {
            if (window is not MainMenuUniversalWindow)
                return;
            foreach (var (part, seconds) in (ReadOnlySpan<(MenuPartType, float)>)[(MenuPartType.Squad, 1), (MenuPartType.Towers, 2), (MenuPartType.Game, 3)])
                Tweens.Delay(seconds, part, static part => MainMenuManager.Instance.GoTo(part));
        }),
        Of("Menu at the towers", 14, 9, static () => SaveManager.SelectedMenuPart = MenuPartType.Towers),
        Of("First lesson of the menu", 1, 1, static () => SaveManager.MetaTutorialStateIndex = 0),
        Of("Lesson of the towers", 2, 2, static () => SaveManager.MetaTutorialStateIndex = 8),
        AtTower(TowerUnitType.WatcherTower), AtTower(TowerUnitType.TeslaGun),
        Of("Badges of the squad", 7, 5, static () =>
        {
            SaveManager.SelectedMenuPart = MenuPartType.Squad;
            UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Soldier, 50, null, true);
            for (var i = 0; i < 2; i++)
                UnitCardsStorage.AddUnitCard(PlayerUnitType.Sniper, 1, null, true, null, false, UsualSourceType.Free);
        }),
        Of("A soldier at his last level", 24, 9, static () =>
        {
            SaveManager.SelectedMenuPart = MenuPartType.Squad;
            SaveManager.CardsSavedInfos = SaveManager.CardsSavedInfos.ConvertAll(static card =>
            {
                card.cardLevel = 15;
                return card;
            });
            UnitCardsStorage.Clear();
            SaveManager.UnlockedByPricePlacesIndices = [4];
            BaseWindow.OnShow += static window =>
            {
                if (window is SquadMenuWindow squad)
                    Tweens.Delay(1, squad, static squad => squad.CardsPanel.AllCards[0].UpgradeButton.Click());
            };
        }) with { BestMoment = 3 },
        Of("Shop of a beginner", 1, 1, GoShopping), Of("Shop of the rich", 24, 9, () =>
        {
            PlexaDefaultConfig.Config.tower_upgrade_available_level = 3;
            SaveManager.SetPackageSavedInfo(PackageType.Squad, new PackageSavedInfo { openingsCount = 2 });
            GoShopping();
        }),
        Of("Opening a first pack", 1, 1, () => Open(PackageType.Squad)), Of("Opening an elite pack", 24, 9, () => Open(PackageType.SquadVip, 4)),
        Of("A closer look at a pack", 24, 9, () =>
        {
            GoShopping();
            BaseWindow.OnShow += static window => Tweens.Delay(1.5f, window, static window =>
                (window as ShopMenuWindow)?.Cards[0].LookButton.Click());
        }) with { BestMoment = 3 },
        Of("Opening a chest", 24, 9, () => Open(PackageType.Gold)),
        Of("Earnings of a day", 7, 5, () => Visit(WindowType.IdleRewardWindow, hours: 30)),
        Of("Rewards of waves", 7, 5, () => Visit(WindowType.LevelRewardWindow)),
        Of("Tasks that are done", 7, 5, static () =>
        {
            BaseWindow.OnShow += static window => Tweens.Delay(0.5f, window, static window =>
            {
                if (window is not GameMenuWindow menu)
                    return;
                foreach (var group in Scenes.Find<SquadTaskManager>()!.TaskGroupControllers)
                    group.TaskSavedInfos.tasksInfoList.ForEach(static task => task.state = TaskCardState.Completed);
                menu.TasksButton.Click();
            });
        }) with { BestMoment = 3 },
        Of("Taking earnings", 7, 5, () =>
        {
            Visit(WindowType.IdleRewardWindow);
            BaseWindow.OnShow += static window => Tweens.Delay(1, window, static window => (window as IdleRewardWindow)?.Claim());
        }),
    ];

    private static Exhibit Of(string name, int levels, int soldiers, Action? prepare = null) => new("trial", name, () =>
    {
        ProgressManager.LastCompletedLevel = levels;
        SaveManager.RankLevel = 4;
        SaveManager.RankPoints = 9;
        SaveManager.SetCurrency(CurrencyType.Money, 12480);
        SaveManager.SetCurrency(CurrencyType.Gold, 365);
        SaveManager.ModeSavedInfos = new ModeSavedInfos { isModesOpened = true };
        SaveManager.MetaTutorialStateIndex = -1; // nobody needs to show him round
        SaveManager.WasBoostClaimed = levels > 1;
        SaveManager.CardsSavedInfos = [.. kinds.Take(soldiers).Select(static (kind, place) => new CardSavedInfo
        {
            characterType = kind, cardLevel = 1 + place, key = $"{kind}|{place}", isEquipped = true, fieldPlaceIndex = place,
        })];
        UnitCardsStorage.Clear();
        prepare?.Invoke();
        Diorama.Prepare(Campaign.Find(LevelsSequence.GetCurrentLevelPath())!.Name).Wait();
        return [new("Door") { Components = { new Door() } }];
    }) { BestMoment = 1.5f };

    /// <summary>With all its stars.</summary>
    private static Exhibit AtTower(TowerUnitType type) => Of($"Menu at the {type}", 24, 9, () =>
    {
        SaveManager.SelectedMenuPart = MenuPartType.Towers;
        BaseWindow.OnShow += window => Tweens.Delay(1, () =>
        {
            if (window is not TowersMenuWindow towers)
                return;
            towers.TowerUiCards.Find(card => card.TowerUnitType == type)!.MainButton.Click();
            var allStars = string.Concat(Enumerable.Repeat(Icons.Star.Tag, 4));
            towers.Node.GetAllBelow<Label>().First(label => label.Text == allStars).Node.GetAbove<Button>()!.Click();
        });
    }) with { BestMoment = 4 };

    private static void Visit(WindowType type, int hours = 17)
    {
        var last = QanDateTime.Now.AddHours(-hours).ToBinary();
        SaveManager.IdleRewards = new IdleRewardStoreData { lastClaimRewardTime = last, lastUpdateRewardTime = last };
        BaseWindow.OnShow += window =>
        {
            if (window is GameMenuWindow)
                Tweens.Delay(0.3f, () => WindowManager.Instance.ShowWindow(type));
        };
    }

    /// <summary>With a tap each second and a half.</summary>
    private static void Open(PackageType type, int count = 1)
    {
        GoShopping();
        BaseWindow.OnShow += window =>
        {
            if (window is not ShopMenuWindow)
                return;
            var shop = Scenes.Find<ShopMenuController>()!;
            Tweens.Delay(0.5f, () => shop.OpenPackage(shop.ShopPackageObjects.Find(package => package.packageType == type)!, count, false));
            Tweens.Delay(1.5f, static () => Scenes.Find<OpenPackageWindow>()?.GoOn()).SetLoops(12);
        };
    }

    private static void LookAtPower()
    {
        OpenEverything();
        BaseWindow.OnShow += static window =>
        {
            if (window is GameMenuWindow menu)
                Tweens.Delay(0.5f, menu.OpenCombatPowerInfoPopUp);
        };
    }

    private static void GoShopping() => SaveManager.SelectedMenuPart = MenuPartType.Shop;

    /// <summary>Also what waits for its screens.</summary>
    private static void OpenEverything()
    {
        var config = PlexaDefaultConfig.Config;
        config.mode_remote_infos = """{"isModesAvailable":true}""";
        config.tasks_remote_info = """{"isTasksEnabled":true}""";
        config.remote_idle_reward_info = """{"isEnableIdleReward":true}""";
        config.remote_wave_reward_settings = """{"isEnableWaveRewards":true}""";
        AbTestController.ResetCachedValues();
    }

    private sealed class Door : Component
    {
        protected override void Start() => Scenes.Load(ScenesNames.MENU_SCENE_NAME);
    }
}
