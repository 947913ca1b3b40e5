/*
 * Builds the debug window for the loaded scenes and a smaller one for combat power. The choice
 * falls when the template builds: the menu's sheet if any loaded scene bears the menu's name,
 * otherwise the battle's. Each builder makes its controls, lays them out in the rows of a Sheet,
 * and then adds a window component whose fields point at those same controls. Rows that menu and
 * battle have in common come from a SharedControls made anew for each build.
 */
namespace Content;

/// <summary>The developers' windows of the running scene.</summary>
public static class SceneSheets
{
    /// <summary>Each scene has its own.</summary>
    public static readonly Template<BaseDebugWindow> Window = new($"Windows/{WindowType.Debug}", static () =>
        Scenes.Loaded.Any(static scene => scene.Name == ScenesNames.MENU_SCENE_NAME) ? OfMenu() : OfBattle());

    public static readonly Template<CombatPowerInfoWindow> Power = new($"Windows/{WindowType.CombatPowerInfoWindow}", static () =>
    {
        // 900 is the height, in place of the default 1640; two labels are all that the rows hold.
        var sheet = new Sheet("Combat power", 900);
        var power = Text();
        var difficulty = Text();
        sheet.Children.Add(power);
        sheet.Children.Add(difficulty);
        // Sheet draws the Close key but gives it no action, so closing rests on the component that
        // receives it here.
        sheet.Components.Add(new CombatPowerInfoWindow { closeButton = sheet.Close, cpInfoText = power, difficultyInfoText = difficulty });
        return sheet;

        // As wide as the rows and as tall as its text, so the first label pushes the second down
        // when it grows.
        static Label Text() => new("", Plain.Text) { Align = Spot.TopLeft, Rect = new Rect(Length.Full, Length.Fit) };
    });

    /// <summary>
    /// Keys made here carry no action of their own. What they do hangs on the field of
    /// SquadSceneDebugWindow they are assigned to, so a new key needs both a place in a row and a
    /// field there.
    /// </summary>
    private static Node OfMenu()
    {
        var shared = new SharedControls();
        Choice soldiers = new(), towers = new(), skills = new(), tasks = new();
        // This level is the one for the soldier's card; the number of the level to play is in
        // shared.LevelNumber.
        TextField level = new("Its level"), cards = new("How many"), towerCards = new("How many"), skillCards = new("How many");
        var soldier = Sheet.Key("Add soldier");
        var upgrades = Sheet.Key("Add his cards");
        var tower = Sheet.Key("Add tower's cards");
        var skill = Sheet.Key("Add skill");
        var done = Sheet.Key("Complete");
        var allDone = Sheet.Key("Complete all tasks");
        // Handed over as resetTasksButton, whatever its caption says.
        var others = Sheet.Key("Other tasks");
        var play = Sheet.Key("Play");
        var knowsMenu = Sheet.Key("End the menu's lessons");
        var sheet = new Sheet("Menu");
        // The order here is the order on the page, from the top. Sheet.Children is the list of the
        // scrolling column, so the lines land below the header; the shared ones follow because
        // AddTo runs after the loop.
        foreach (var line in (Node[])
        [
            soldiers, Sheet.Line(level, soldier), Sheet.Line(cards, upgrades), Sheet.Line(towers, towerCards, tower), Sheet.Line(skills, skillCards, skill),
            tasks, Sheet.Line(done, allDone, others), Sheet.Line(play, knowsMenu),
        ])
            sheet.Children.Add(line);
        shared.AddTo(sheet);
        // The initializer fills the fields before Add is called, so the component already holds
        // its controls whenever it wakes.
        sheet.Components.Add(new SquadSceneDebugWindow
        {
            closeButton = sheet.Close, isDataFromPlexa = shared.Plexa, reloadSceneButton = shared.Reload, setLevelNumberField = shared.LevelNumber,
            setLevelByNumberButton = shared.GoToNumber, levelIndexDropdown = shared.Levels, setLevelButton = shared.GoToLevel,
            cardsTypesDropdown = soldiers, towersTypesDropDown = towers, towersAbilityTypesDropDown = skills, tasksDropdown = tasks,
            addCardLevelField = level, addUpgradeCardsField = cards, towersCardsCountField = towerCards, towersAbilityCountField = skillCards,
            addUnitCardButton = soldier, addUpgradeCardsButton = upgrades, addTowerCardButton = tower, addTowerAbilityButton = skill,
            loadGameSceneButton = play, completeMetaTutorial = knowsMenu,
            completeTaskButton = done, completeAllTasksButton = allDone, resetTasksButton = others,
        });
        return sheet;
    }

    /// <summary>
    /// Goes the same way as OfMenu, with the controls of a battle and MainSceneDebugWindow to
    /// receive them.
    /// </summary>
    private static Node OfBattle()
    {
        var shared = new SharedControls();
        var testLevel = new Choice();
        // The lists get no options here; that is left to the component that receives them.
        var modes = new Choice();
        var vehicles = new Choice();
        var scale = new TextField("1");
        var hurt = new Toggle("Units can be hurt");
        var nuke = new Toggle("Bomb key");
        var skip = Sheet.Key("Skip wave");
        var finish = Sheet.Key("Finish level");
        var vehicle = Sheet.Key("Get in");
        var enemies = Sheet.Key("Place enemies");
        var menu = Sheet.Key("To the menu");
        var squad = Sheet.Key("Change squad");
        var power = Sheet.Key("Combat power");
        var sheet = new Sheet("Battle");
        foreach (var line in (Node[])
        [
            Sheet.Line(skip, finish), Sheet.Line(enemies, squad), Sheet.Line(power, menu), Sheet.Line(hurt, nuke),
            Sheet.Line(Sheet.Caption("Time scale, 0 to 20"), scale), Sheet.Line(vehicles, vehicle),
            Sheet.Line(Sheet.Caption("Mode of the next level"), modes), Sheet.Line(Sheet.Caption("Instead of the campaign's level"), testLevel),
        ])
            sheet.Children.Add(line);
        shared.AddTo(sheet);
        // The squad's window is passed as a template rather than as a node, so it is no part of
        // this sheet's tree.
        sheet.Components.Add(new MainSceneDebugWindow
        {
            closeButton = sheet.Close, isDataFromPlexa = shared.Plexa, reloadSceneButton = shared.Reload, setLevelNumberField = shared.LevelNumber,
            setLevelByNumberButton = shared.GoToNumber, levelIndexDropdown = shared.Levels, setLevelButton = shared.GoToLevel,
            testLevel = testLevel, modesDropdown = modes, vehicleTypeDropDown = vehicles, canReceiveDamage = hurt, isNeedShowNukeWindow = nuke,
            skipWaveButton = skip, nextLevelButton = finish, spawnVehicle = vehicle, showEnemiesWindowButton = enemies, loadMenuSceneButton = menu,
            changeSquadButton = squad, combatPowerInfoButton = power, timeScaleInputField = scale, changeSquadDebugPopupPrefab = SquadSheet.Template,
        });
        return sheet;
    }

    /// <summary>In every scene.</summary>
    private sealed class SharedControls
    {
        /// <summary>
        /// Has neither a state nor a handler yet, unlike the toggles from Options; the window gets
        /// it as isDataFromPlexa.
        /// </summary>
        public readonly Toggle Plexa = new("Remote values");
        public readonly Button Reload = Sheet.Key("Reload scene"), GoToNumber = Sheet.Key("Go to this number"), GoToLevel = Sheet.Key("Go to this level");
        public readonly TextField LevelNumber = new("Level number");
        public readonly Choice Levels = new();

        /// <summary>
        /// Takes the whole sheet because the log's key needs a node to open over. Each builder
        /// calls it once on its own instance, since the fields hold single controls, which it then
        /// hands to its window component.
        /// </summary>
        public void AddTo(Sheet sheet)
        {
            // Controls from Options are kept in no field: they bring their own handlers, so the
            // window component need not know them.
            foreach (var line in (Node[])
            [
                Sheet.Line(Levels, GoToLevel), Sheet.Line(LevelNumber, GoToNumber), Sheet.Line(Options.Advertisements(), Options.PicturesASecond()),
                Options.Riches(), Sheet.Line(Options.NoWindows(), Plexa), Sheet.Line(Options.Console(sheet), Reload), Options.NewPlayer(),
            ])
                sheet.Children.Add(line);
        }
    }
}
