namespace Content;

/// <summary>Offers a rush while the game stands, then shows how much of it is left.</summary>
public sealed class RushModeWindow : BaseWindow, IFrameStep
{
    /// <summary>The page with the offer.</summary>
    public List<BaseAnimation> showHideStartRushModeAnimations = [];
    public required BaseAnimation showHideRushModeTimerAnimation;
    public required CustomButton okButton;
    public required Image rushModeTimerImage;

    private RushModeWindowInfo rushModeWindowInfo = null!;
    private bool isRushModeActive;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        rushModeWindowInfo = screenInfo as RushModeWindowInfo ?? new RushModeWindowInfo();
        rushModeWindowInfo.onRushModeStarted += ShowTimer;
        showHideStartRushModeAnimations.Show();
        okButton.OnClick += OkButton_OnClick;
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        showHideRushModeTimerAnimation.Hide();
    }

    void IFrameStep.FrameStep()
    {
        if (isRushModeActive)
            rushModeTimerImage.Fill = 1 - rushModeWindowInfo.getCurrentTimeFactor!();
    }

    private void ShowTimer()
    {
        showHideStartRushModeAnimations.Hide();
        showHideRushModeTimerAnimation.Show();
        isRushModeActive = true;
    }

    private void OkButton_OnClick(CustomButton button)
    {
        okButton.Lock();
        rushModeWindowInfo.onOkButtonClicked?.Invoke();
    }
}
