namespace Game;

/// <summary>Lets the player look through the levels, without anything of the menu in the way.</summary>
public sealed class LevelPreviewScrollModeService : Component
{
    static LevelPreviewScrollModeService() => App.AtReset(static () => (OnScrollModeStart, OnScrollModeEnd) = (null, null));

    public static event Action? OnScrollModeStart;
    public static event Action? OnScrollModeEnd;

    public void StartScrollMode() => OnScrollModeStart?.Invoke();

    public void EndScrollMode() => OnScrollModeEnd?.Invoke();
}
