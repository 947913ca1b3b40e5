namespace Content;

/// <summary>Points at chests that only need to be opened, between the waves and while nothing matters more.</summary>
internal sealed class ChestArrows : Component, IFrameStep
{
    private const string User = "Chests";

    /// <summary>Towers that can be paid for and a base under fire come first.</summary>
    private const int Priority = 5;

    protected override void Wake() => MarkersManager.Instance.RegisterMarkersUser(User, Priority, MarkerArrows.ChestDown, MarkerArrows.Ahead);

    void IFrameStep.FrameStep()
    {
        if (!PlayerController.IsInstanceExist || !LevelManager.IsInstanceExist || LevelManager.Instance.CurrentLevel is not { } level)
            return;
        var isQuiet = level.WaveController.SpawnedInWaveUnits.Count == 0 && PlayerController.Instance.MainPointToFollow is { CanMove: true };
        foreach (var chest in level.ResourcesBuildings)
        {
            if (chest is StartingChest start && start.Exists())
                Point(start.Node, isQuiet && !start.IsOpened && start.Node.IsActive);
        }
    }

    private static void Point(Node chest, bool isOn) => MarkersManager.Instance.TrySetArrowState(User, chest, isOn, isOn);
}
