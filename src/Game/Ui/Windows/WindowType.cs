namespace Game;

/// <summary>Every screen that is opened over a scene. Its template is called after it: "Windows/Rank".</summary>
public enum WindowType
{
    MainMenu = 0,
    Game = 1,
    Win = 2,
    Rank = 3,
    RateUs = 4,
    Debug = 5,
    Revive = 6,
    ModesInfoWindow = 7,
    PlacingCard = 8,
    RushMode = 9,
    UWantContinue = 10,
    OpenPackage = 11,
    Nuke = 12,
    ShopMenu = 13,
    DebugUnit = 14,
    GameSettingsWindow = 15,
    ChooseAbility = 16,
    GameMenu = 17,
    SquadMenu = 18,
    CardsWinWindow = 19,
    CardsLoseWindow = 20,
    TowersMenu = 21,
    MergeWindow = 22,
    SuccessMerge = 23,
    UWantLeaveAndLoseWindow = 26,
    TasksWindow = 27,
    LevelsPreviewWindow = 28,
    MenuSettingsWindow = 29,
    CombatPowerInfoWindow = 32,
    LevelRewardWindow = 33,
    ModesWindow = 34,
    IdleRewardWindow = 35,

    /// <summary>Ours alone, and far from the others' numbers.</summary>
    TabsDebug = 100,
}
