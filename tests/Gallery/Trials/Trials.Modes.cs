namespace Gallery;

internal static partial class Trials
{
    private static (Node, Action) Modes()
    {
        var place = new Node("Menu") { Rect = new Rect() };
        return (place, () =>
        {
            var window = ModesWindow.Window.Create(place);
            var farm = new ModeSavedInfo { remainingAttemptsCount = 2 };
            window.AddFarmModeCard(farm);
            window.UpdateModeTimerText(farm, LocalizedTexts.GetRefreshesInText(new TimeSpan(5, 42, 10), TimeConvert.All, TimeConvert.Hours));
            window.AddEmptyModeCard(new ModeSavedInfo());
            window.AddEmptyModeCard(new ModeSavedInfo());
            window.Show(new BaseWindowInfo());
        });
    }

    /// <summary>All open; each press goes on to the next.</summary>
    private static (Node, Action) MenuParts()
    {
        MainMenuUniversalWindow? window = null;
        var place = new Node("Menu") { Rect = new Rect() };
        var parts = new[] { MenuPartType.Shop, MenuPartType.Squad, MenuPartType.Game };
        var chosen = 0;
        return (place, () =>
        {
            if (window is null)
            {
                window = MainMenuUniversalWindow.Window.Create(place);
                window.Show(
                    new MainMenuUniversalWindowInfo { buttonTypes = [.. parts, MenuPartType.Towers, MenuPartType.None], comingTypes = [MenuPartType.None] });
            }
            window.SelectMenuButton(parts[chosen++ % parts.Length]);
        });
    }
}
