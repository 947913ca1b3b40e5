using System.Globalization;

namespace Content;

/// <summary>What developers change in the menu: cards, skills, tasks. The menu's lessons wait while it is open.</summary>
public sealed class SquadSceneDebugWindow : BaseDebugWindow
{
    public required Choice cardsTypesDropdown, towersTypesDropDown, towersAbilityTypesDropDown, tasksDropdown;
    public required TextField addCardLevelField, addUpgradeCardsField, towersCardsCountField, towersAbilityCountField;
    public required Button addUnitCardButton, addUpgradeCardsButton, addTowerCardButton, addTowerAbilityButton;
    public required Button loadGameSceneButton, completeMetaTutorial, completeTaskButton, completeAllTasksButton, resetTasksButton;

    private List<PlayerUnitType> soldiers = [];
    private List<TowerUnitType> towers = [];
    private List<string> skills = [];

    protected override string SceneName => ScenesNames.MENU_SCENE_NAME;

    private static IEnumerable<(TaskGroupController<TaskSquadSharedInfo> Group, ITask Task)> RunningTasks =>
        SquadTaskManager.Instance.TaskGroupControllers.SelectMany(static group => group.CreatedTasks.Select(task => (group, task)));

    protected override void Wake()
    {
        base.Wake();
        OfferCards();
        ListTasks();
        loadGameSceneButton.Clicked += static _ => MainMenuManager.Instance.GetMenuPartController<GameMenuController>()!.LoadScene();
        completeMetaTutorial.Clicked += _ =>
        {
            SaveManager.MetaTutorialStateIndex = -1;
            ReloadGameScene();
        };
        completeTaskButton.Clicked += _ => CompleteTask();
        completeAllTasksButton.Clicked += _ => CompleteAllTasks();
        resetTasksButton.Clicked += _ => ResetTasks();
    }

    /// <summary>What is no number counts as none.</summary>
    private static int Read(TextField field) => int.TryParse(field.Text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private void OfferCards()
    {
        soldiers = CommonObjectsData.GetUnitCardsCharacterTypes();
        towers = [.. Enum.GetValues<TowerUnitType>().Where(static type => type != TowerUnitType.None)];
        skills = [.. TowersSkills.Instance.AllAvailableSkills.Keys];
        cardsTypesDropdown.Options = soldiers.ConvertAll(static type => type.ToString());
        towersTypesDropDown.Options = towers.ConvertAll(static type => type.ToString());
        towersAbilityTypesDropDown.Options = skills;
        addUnitCardButton.Clicked += _ => UnitCardsStorage.AddUnitCard(
            soldiers[cardsTypesDropdown.Chosen], Math.Max(1, Read(addCardLevelField)), null, true, null, false, UsualSourceType.Free);
        addUpgradeCardsButton.Clicked += _ =>
            UnitCardsStorage.AddUpgradeCards(soldiers[cardsTypesDropdown.Chosen], Read(addUpgradeCardsField), null, shouldSave: true);
        addTowerCardButton.Clicked += _ => TowerCardsStorage.AddCardsCount(towers[towersTypesDropDown.Chosen], Read(towersCardsCountField), null);
        addTowerAbilityButton.Clicked += _ => TowerSkillsStorage.AddSkill(skills[towersAbilityTypesDropDown.Chosen], Read(towersAbilityCountField), null);
    }

    private void ListTasks() => tasksDropdown.Options = [.. RunningTasks.Select(static running => running.Task.TaskInfo.Key)];

    private void CompleteTask()
    {
        if (RunningTasks.ElementAtOrDefault(tasksDropdown.Chosen) is not ({ } group, { } task))
            return;
        group.CompleteTask(task);
        ListTasks();
    }

    private void CompleteAllTasks()
    {
        foreach (var (group, task) in RunningTasks.ToArray())
            group.CompleteTask(task);
        ListTasks();
    }

    private void ResetTasks()
    {
        foreach (var group in SquadTaskManager.Instance.TaskGroupControllers)
            group.Reset();
        ListTasks();
    }
}
