namespace Content;

/// <summary>Counts down until the squad comes back.</summary>
public sealed class RespawnTimerUiController : Piece, IFrameStep
{
    private readonly Label seconds = new("", Lettering.Headline.At(110)) { Rect = new Rect(170, 140) };
    private readonly Image ring = new(RingFill.Countdown);
    private readonly BaseAnimation pop = Appearing.Grow();
    private float currentTime, allTime;
    private int shownSeconds = -1;

    public RespawnTimerUiController()
    {
        Rect = new Rect(260, 260) { Y = 120 };
        Components.Add(pop, new Ticking(seconds));
        Children.Add(ring, seconds);
    }

    public string Seconds => seconds.Text;

    public bool IsShown => pop.IsShow;

    public void StartRespawnTime(float time)
    {
        if (time <= 0)
            return;
        pop.Show();
        currentTime = allTime = time;
        ShowTime();
    }

    void IFrameStep.FrameStep()
    {
        if (!pop.IsShow)
            return;
        currentTime = MathF.Max(0, currentTime - Clock.FrameSeconds);
        ShowTime();
        if (currentTime == 0 || LevelManager.IsLevelDecided)
            pop.Hide();
    }

    protected override void Wake() => LevelManager.OnSquadAwaited += StartRespawnTime;

    protected override void Destroyed() => LevelManager.OnSquadAwaited -= StartRespawnTime;

    private void ShowTime()
    {
        ring.Fill = currentTime / allTime;
        if (currentTime.ToInt() is var whole && whole == shownSeconds)
            return;
        shownSeconds = whole;
        seconds.Text = $"{whole}";
    }
}
