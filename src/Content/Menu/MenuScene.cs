using Content.MetaTutorial;

namespace Content;

/// <summary>What the player sees between two levels.</summary>
public static class MenuScene
{
    public static readonly SceneRecipe Scene = new(ScenesNames.MENU_SCENE_NAME, 1, Build);

    /// <summary>Each part has its stage and its sky, at least so far from the others.</summary>
    private const float MetresBetweenParts = 45;

    private static IEnumerable<Node> Build()
    {
        var view = ViewRig.Build();
        view.brain!.OtherPlace = MetresBetweenParts;
        var game = new GameMenuController { menuPartType = MenuPartType.Game, isNeedShowRankView = true };
        var shop = new ShopMenuController { menuPartType = MenuPartType.Shop };
        var menu = new MainMenuManager { menuPartControllers = { game, shop }, tutorialController = new MetaTutorialController() };
        return
        [
            view.Node,
            new("Managers")
            {
                Components = { new UpdateController(), new TimeManager(), new RewardTicketUser(), new QualitySettingsSetuper(), new SceneMusic(Tunes.Menu) },
            },
            LevelRow.Build(game), TowersMenuController.Build(menu), shop.Stage, .. SquadMenuController.Build(menu), PartVeil.Build(menu),
            new("Menu")
            {
                Components =
                {
                    MenuBadges.For(menu), game, shop, menu, menu.tutorialController, new ModesController { sharedInfo = { mainMenuManager = menu } },
                    new LevelAhead(), new SquadTaskManager { taskSharedInfo = new TaskSquadSharedInfo { menu = menu } },
                },
            },
            .. SceneInterface.With(BalanceBar.With(canHide: false, CurrencyType.Gold, CurrencyType.Money)),
        ];
    }
}
