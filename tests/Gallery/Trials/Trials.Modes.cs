namespace Gallery;

internal static partial class Trials
{
    private static (Node, Action) Modes()
    {
        var place = new Node("Menu") { Rect = new Rect() };
        return (place, () =>
        {
            var (window, farm) = (GameModes.Window.Create(place), new ModeSavedInfo { remainingAttemptsCount = 2 });
            window.AddFarmModeCard(new BaseModeRemoteInfo(), farm);
            window.UpdateModeTimerText(farm, LocalizedTexts.GetRefreshesInText(new TimeSpan(5, 42, 10), TimeConvert.All, TimeConvert.Hours));
            window.AddEmptyModeCard(new ModeSavedInfo());
            window.AddEmptyModeCard(new ModeSavedInfo());
            window.Show(new BaseWindowInfo());
        });
    }
}
