using System.Globalization;

namespace Content;

/// <summary>What developers change in the menu: cards, skills, tasks. The menu's lessons wait while it is open.</summary>
public sealed class SquadSceneDebugWindow : BaseDebugWindow
{
    private readonly List<PlayerUnitType> soldiers = CommonObjectsData.GetUnitCardsCharacterTypes();
    private readonly List<TowerUnitType> towers = [.. Enum.GetValues<TowerUnitType>().Where(static type => type != TowerUnitType.None)];
    private readonly Choice tasks = new();

    public SquadSceneDebugWindow() : base("Menu") { }

    protected override string SceneName => ScenesNames.MENU_SCENE_NAME;

    private static IEnumerable<(TaskGroupController<TaskSquadSharedInfo> Group, ITask Task)> RunningTasks =>
        SquadTaskManager.Instance.TaskGroupControllers.SelectMany(static group => group.CreatedTasks.Select(task => (group, task)));

    protected override void Wake()
    {
        string[] skills = [.. TowersSkills.Instance.AllAvailableSkills.Keys];
        Choice soldier = new(soldiers.ConvertAll(static type => $"{type}")), tower = new(towers.ConvertAll(static type => $"{type}")), skill = new(skills);
        TextField level = new("Its level"), cards = new("How many"), towerCards = new("How many"), skillCards = new("How many");
        Add(
            soldier,
            Sheet.Line(level, Sheet.Key("Add soldier", () => AddSoldier(soldiers[soldier.Chosen], Math.Max(1, Read(level))))),
            Sheet.Line(cards, Sheet.Key("Add his cards", () => AddCards(soldiers[soldier.Chosen], Read(cards)))),
            Sheet.Line(tower, towerCards, Sheet.Key("Add tower's cards", () => AddCards(towers[tower.Chosen], Read(towerCards)))),
            Sheet.Line(skill, skillCards, Sheet.Key("Add skill", () => AddSkill(skills[skill.Chosen], Read(skillCards)))),
            tasks,
            Sheet.Line(Sheet.Key("Complete", CompleteTask), Sheet.Key("Complete all tasks", CompleteAllTasks), Sheet.Key("Other tasks", ResetTasks)),
            Sheet.Line(
                Sheet.Key("Play", static () => MainMenuManager.Instance.GetMenuPartController<GameMenuController>()!.LoadScene()),
                Sheet.Key("End the menu's lessons", EndLessons)));
        AddShared();
        ListTasks();
    }

    /// <summary>What is no number counts as none.</summary>
    private static int Read(TextField field) => int.TryParse(field.Text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private void AddSoldier(PlayerUnitType type, int level)
    {
        UnitCardsStorage.AddUnitCard(type, level, null, true, null, false, UsualSourceType.Free);
        Answer($"{type} of level {level} added");
    }

    private void AddCards(PlayerUnitType type, int count)
    {
        UnitCardsStorage.AddUpgradeCards(type, count, null, shouldSave: true);
        Answer($"{count} cards of {type} added");
    }

    private void AddCards(TowerUnitType type, int count)
    {
        TowerCardsStorage.AddCardsCount(type, count, null);
        Answer($"{count} cards of {type} added");
    }

    private void AddSkill(string key, int count)
    {
        TowerSkillsStorage.AddSkill(key, count, null);
        Answer($"{count} of {key} added");
    }

    private void EndLessons()
    {
        SaveManager.MetaTutorialStateIndex = -1;
        ReloadGameScene();
    }

    private void ListTasks() => tasks.Options = [.. RunningTasks.Select(static running => running.Task.TaskInfo.Key)];

    private void CompleteTask()
    {
        if (RunningTasks.ElementAtOrDefault(tasks.Chosen) is not ({ } group, { } task))
            return;
        group.CompleteTask(task);
        Answer($"{task.TaskInfo.Key} completed");
        ListTasks();
    }

    private void CompleteAllTasks()
    {
        foreach (var (group, task) in RunningTasks.ToArray())
            group.CompleteTask(task);
        Answer("All completed");
        ListTasks();
    }

    private void ResetTasks()
    {
        foreach (var group in SquadTaskManager.Instance.TaskGroupControllers)
            group.Reset();
        Answer("Drawn anew");
        ListTasks();
    }
}
