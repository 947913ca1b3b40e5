using System.Globalization;

namespace Game;

public sealed class ModeLaunchTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        ModesUtility.OnModeSelected += ModesUtility_OnModeSelected;
    }

    public override void Dispose() => ModesUtility.OnModeSelected -= ModesUtility_OnModeSelected;

    public override bool TryFocus()
    {
        Menu.GoTo(MenuPartType.Game);
        Menu.OpenModes();
        return true;
    }

    public override string GetDescription(string pattern) =>
        string.Format(CultureInfo.InvariantCulture, pattern, LocalizedTexts.GetModeNameText(TaskInfo.modeType), Goal);

    private void ModesUtility_OnModeSelected(ModeType mode)
    {
        if (mode == TaskInfo.modeType)
            AddOne();
    }
}
