namespace Content;

/// <summary>A countdown in minutes and seconds that is there only while it runs.</summary>
public sealed class UiTimer : Component
{
    public required Label timeText;
    public required Image timerFill;
    public List<BaseAnimation> animations = [];

    private readonly BackwardTimer backwardTimer = new();
    private int previousSeconds = -1;
    private float startTime;

    public void StartTimer(float time, Action? onEnd = null, Action<float>? onTick = null)
    {
        Show();
        startTime = time;
        timerFill.Fill = 1;
        backwardTimer.Start(time, onEnd + Hide, onTick + OnNewTime);
    }

    public void Show() => animations.Show();

    public void Hide()
    {
        backwardTimer.Stop();
        animations.Hide();
    }

    protected override void Destroyed() => backwardTimer.Stop();

    private void OnNewTime(float newTime)
    {
        timerFill.Fill = newTime / startTime;
        var seconds = (int)newTime;
        if (seconds == previousSeconds)
            return;
        previousSeconds = seconds;
        timeText.Text = $"{seconds / 60 % 60:00}:{seconds % 60:00}";
    }
}
