namespace Content;

/// <summary>What the player sees between two levels.</summary>
public static class MenuScene
{
    public static readonly SceneRecipe Scene = new(ScenesNames.MENU_SCENE_NAME, 1, Build);

    private static IEnumerable<Node> Build()
    {
        var (cameras, game) = (ViewRig.Build(), new GameMenuController { menuPartType = MenuPartType.Game });
        var menu = new MainMenuManager { menuPartControllers = { game } };
        var play = new TextButton("Play", Panels.Green, size: 80) { Rect = new Rect(560, 190) { At = Spot.Bottom, Y = 420 } };
        play.Button.Clicked += _ => game.LoadScene();
        return
        [
            cameras.Node,
            new("Managers") { Components = { new UpdateController(), new RewardTicketUser(), new QualitySettingsSetuper(), new SceneMusic(Tunes.Menu) } },
            new("Menu") { Components = { menu, game, new ModesController { sharedInfo = { mainMenuManager = menu } }, new LevelAhead() } },
            .. SceneInterface.With(BalanceBar.With(canHide: false, CurrencyType.Gold, CurrencyType.Money)),
            new Canvas { Order = -1, Name = "Play", Children = { play } },
        ];
    }
}
