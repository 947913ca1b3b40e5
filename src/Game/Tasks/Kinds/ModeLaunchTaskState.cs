using System.Globalization;

namespace Game;

public sealed class ModeLaunchTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        ModesController.Instance.OnModeSelected += ModesController_OnModeSelected;
    }

    public override void Dispose()
    {
        if (ModesController.IsInstanceExist)
            ModesController.Instance.OnModeSelected -= ModesController_OnModeSelected;
    }

    public override bool TryFocus()
    {
        GoToGame();
        FindPart<GameMenuController>()?.LaunchModes();
        return true;
    }

    public override string GetDescription(string pattern) =>
        string.Format(CultureInfo.InvariantCulture, pattern, LocalizedTexts.GetModeNameText(TaskInfo.modeType), Goal);

    private void ModesController_OnModeSelected(ModeType mode)
    {
        if (mode == TaskInfo.modeType)
            AddOne();
    }
}
