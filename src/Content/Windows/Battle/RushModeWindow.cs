namespace Content;

/// <summary>Offers a rush while the game stands, then shows how much of it is left.</summary>
public sealed class RushModeWindow : BaseWindow, IFrameStep
{
    public static readonly Template<RushModeWindow> Window = WindowTemplate.Of<RushModeWindow>(WindowType.RushMode, static () => new RushModeWindow().Build());

    private readonly PopUp offer;
    private readonly BaseAnimation timer = Appearing.Grow();
    private readonly Image ring = new(RingFill.Progress);
    private readonly TextButton go = new("Go!", size: 60) { Rect = new Rect(460, 150) { At = Spot.Bottom, Y = 20 }, Components = { Shortcut.GoOn } };

    private RushModeWindowInfo rushModeWindowInfo = null!;
    private bool isRushModeActive;

    private RushModeWindow() => offer = new PopUp(new WindowFrame("Rush!", 760, canClose: false)
    {
        Children =
        {
            new Image(Icons.Bolt) { Rect = new Rect(230, 230) { At = Spot.Top, Y = -40 } },
            new Label("Faster, stronger, invincible", Lettering.Figure) { Rect = new Rect(Length.Full - 40, 80) { Y = -60 } },
            go,
        },
    });

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        rushModeWindowInfo = screenInfo as RushModeWindowInfo ?? new RushModeWindowInfo();
        rushModeWindowInfo.onRushModeStarted += ShowTimer;
        offer.Animations.Show();
        go.OnClick += _ =>
        {
            go.Lock();
            rushModeWindowInfo.onOkButtonClicked?.Invoke();
        };
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        timer.Hide();
    }

    void IFrameStep.FrameStep()
    {
        if (isRushModeActive)
            ring.Fill = 1 - rushModeWindowInfo.getCurrentTimeFactor!();
    }

    private Node Build() => new()
    {
        Rect = new Rect(), Components = { this },
        Children =
        {
            offer,
            new Node("Timer")
            {
                Rect = new Rect(190, 190) { At = Spot.BottomLeft, X = 52, Y = 70 }, Components = { timer },
                Children = { ring, new Image(Icons.Bolt) { Rect = new Rect(96, 96) } },
            },
        },
    };

    private void ShowTimer()
    {
        offer.Animations.Hide();
        timer.Show();
        isRushModeActive = true;
    }
}
