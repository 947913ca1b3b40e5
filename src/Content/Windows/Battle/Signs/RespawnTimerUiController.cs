namespace Content;

/// <summary>Counts down until the squad comes back. The first time in the player's life it says so.</summary>
public sealed class RespawnTimerUiController : Piece, IFrameStep
{
    private readonly Label seconds = new("", Lettering.Headline.At(110)) { Rect = new Rect(170, 140) };
    private readonly Image ring = new(RingFill.Countdown);

    /// <summary>For whoever has never lost his squad before.</summary>
    private readonly Panel promise = new(Panels.Dark with { Radius = 44 })
    {
        Rect = new Rect(820, 92) { At = Spot.Bottom, Own = Spot.Top, Y = -22 },
        Children =
        {
            new Label("", Lettering.Key.At(44))
            {
                Rect = new Rect(Length.Full - 56, Length.Full), Components = { new LocalizationItemRichText { key = "hint_squadreturns" } },
            },
        },
    };

    private readonly BaseAnimation pop = Appearing.Grow();
    private float currentTime, allTime;
    private int shownSeconds = -1;

    public RespawnTimerUiController()
    {
        Rect = new Rect(260, 260) { Y = 120 };
        Components.Add(pop, new Ticking(seconds));
        Children.Add(ring, seconds, new Image(Icons.Soldier) { Rect = new Rect(120, 120) { At = Spot.TopLeft, X = -34, Y = 34 } }, promise);
    }

    public string Seconds => seconds.Text;

    public bool IsShown => pop.IsShow;

    public void StartRespawnTime(float time)
    {
        if (time <= 0)
            return;
        promise.Node.IsOn = !SaveManager.WasReturnExplained;
        SaveManager.WasReturnExplained = true;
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
        var whole = Math.Max(1, (int)MathF.Ceiling(currentTime));
        if (whole == shownSeconds)
            return;
        shownSeconds = whole;
        seconds.Text = $"{whole}";
    }
}
