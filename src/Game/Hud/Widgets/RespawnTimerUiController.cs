namespace Game;

/// <summary>Counts down until the squad comes back.</summary>
public sealed class RespawnTimerUiController : Singleton<RespawnTimerUiController>, IFrameStep
{
    public Label? respawnText;
    public List<BaseAnimation> showHideAnimations = [];
    public Image? timerImage;

    private float currentTime, allTime;
    private int shownSeconds = -1;

    public void StartRespawnTime(float time)
    {
        if (time <= 0 || LevelManager.Instance.CurrentLevel is { IsLevelEnded: true })
            return;
        Node.IsOn = true;
        showHideAnimations.Show();
        currentTime = allTime = time;
        ShowTime();
    }

    public void ForceHide()
    {
        currentTime = 0;
        Hide();
    }

    void IFrameStep.FrameStep()
    {
        if (currentTime <= 0)
            return;
        currentTime = MathF.Max(0, currentTime - Clock.FrameSeconds);
        ShowTime();
        if (currentTime == 0)
            Hide();
    }

    protected override void Wake() => Node.IsOn = false;

    private void Hide()
    {
        if (Node.IsOn)
            showHideAnimations.Hide(callback: () => Node.IsOn = false);
    }

    private void ShowTime()
    {
        timerImage?.Fill = currentTime / allTime;
        if (currentTime.ToInt() is var seconds && seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        respawnText?.Text = $"{seconds}";
    }
}
