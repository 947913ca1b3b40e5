namespace Content;

/// <summary>A level is done: on to the next one, or stay. The game's levels are won in a <see cref="CardsWinWindow"/>.</summary>
public sealed class LevelCompleteWindow : BaseWindow
{
    public static event Action? OnLevelPopupClosed;

    public required Button closeButton, nextLevelButton;

    static LevelCompleteWindow() => App.AtReset(static () => OnLevelPopupClosed = null);

    /// <summary>The squad stops where it is.</summary>
    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (Joystick.IsInstanceExist)
            Joystick.Instance.OnPointerUp();
    }

    protected override void Wake()
    {
        closeButton.Clicked += _ => Close();
        nextLevelButton.Clicked += _ => GoOn();
    }

    private void Close()
    {
        Hide();
        OnLevelPopupClosed?.Invoke();
    }

    private void GoOn()
    {
        LevelManager.Instance.ChangeLevel(shouldIncreaseLevel: true, shouldLoadMenuScene: false);
        Hide();
    }
}
