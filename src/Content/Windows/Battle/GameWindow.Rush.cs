namespace Content;

/// <summary>The offer of a rush, as long as enough enemies are about.</summary>
public sealed partial class GameWindow
{
    public required StartRushModeButton startRushModeButton;

    /// <summary>Seconds of the rush that is offered; -1 for none.</summary>
    private float rushModeTime = -1;

    private void PrepareRushButton()
    {
        AutoRushModeService.OnCanShowRushModeButton += AutoRushModeService_OnCanShowRushModeButton;
        startRushModeButton.Lock();
        startRushModeButton.SetTime(AutoRushModeService.Instance.RushModeDuration);
        startRushModeButton.OnClick += StartRushModeButton_OnClick;
    }

    private void AutoRushModeService_OnCanShowRushModeButton(bool isShowButton)
    {
        if (isShowButton == startRushModeButton.IsShow)
            return;
        if (isShowButton)
        {
            rushModeTime = AutoRushModeService.Instance.RushModeDuration;
            startRushModeButton.Unlock();
            startRushModeButton.Show();
        }
        else
        {
            rushModeTime = -1;
            startRushModeButton.Lock();
            startRushModeButton.Hide();
        }
        AutoRushModeService.Instance.IsRushButtonShowed = isShowButton;
    }

    private void StartRushModeButton_OnClick(CustomButton button) => startRushModeButton.Pressed(TakeRushButtonAway, rushModeTime);

    private void TakeRushButtonAway()
    {
        startRushModeButton.Hide();
        startRushModeButton.Lock();
    }
}
