namespace Content;

/// <summary>
/// The health of the player's base. It comes with a hit, shows for a moment in red what that cost, and goes when all is quiet.
/// </summary>
public sealed class PlayerBaseBar : Piece, IFrameStep
{
    private const float DelayForHideHealthBar = 4, FallSeconds = 0.15f, FadeSeconds = 0.3f;

    /// <summary>Seconds without a change until lost health fades, and until it fades in any case.</summary>
    private const float MinDurationForHideRedHealth = 0.5f, MaxShowTimeRedHealth = 1.5f;

    private static readonly PanelPicture loss = new("Bars/BaseLoss", Panels.Flat(Colours.Red));

    private readonly BaseAnimation pop = Appearing.Grow();
    private readonly Image health = new(BarFill.Green) { Rect = new Rect(Length.Full - 16, Length.Full - 16) { At = Spot.Left, X = 8 } };
    private InGameBase? playerBase;
    private float currentHealthFactor, startRedHealthFactor, currentTimeToHide;
    private Image? currentRedHealth;
    private Tween fall, quietTime;

    public PlayerBaseBar()
    {
        Rect = new Rect(460, 48) { At = Spot.Top, Y = -256 };
        Components.Add(new Panel(Panels.Dark with { Radius = 24 }), pop);
        Children.Add(health, new Image(Icons.Home) { Rect = new Rect(76, 76) { At = Spot.Left, Own = Spot.Centre, Y = 4 } });
    }

    public bool IsShown => pop.IsShow;

    void IFrameStep.FrameStep()
    {
        if (!playerBase.Exists())
            return;
        if (!FloatExtensions.Approximately(playerBase.CurrentHealthFactor, currentHealthFactor))
            Fall(playerBase.CurrentHealthFactor);
        currentTimeToHide -= Clock.FrameSeconds;
        if (pop.IsShow && currentTimeToHide <= 0)
            pop.Hide();
    }

    protected override void Start()
    {
        if (LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is not null)
            Bind(false);
        else
            LevelManager.OnLevelCreated += Bind;
    }

    protected override void Destroyed()
    {
        LevelManager.OnLevelCreated -= Bind;
        playerBase?.OnTakeDamage -= ShowForAWhile;
        fall.Kill();
        quietTime.Kill();
    }

    private void Bind(bool isNewLevel)
    {
        playerBase = LevelManager.Instance.CurrentLevel!.MainBase;
        currentHealthFactor = health.Fill = playerBase.CurrentHealthFactor;
        playerBase.OnTakeDamage += ShowForAWhile;
    }

    private void ShowForAWhile(float healthLeft)
    {
        currentTimeToHide = DelayForHideHealthBar;
        if (!pop.IsShow)
            pop.Show();
    }

    private void Fall(float factor)
    {
        currentHealthFactor = factor;
        fall.Kill();
        fall = Tweens.Value(this, health.Fill, factor, FallSeconds, static (bar, factor) => bar.ChangeFactor(factor));
        quietTime.Kill();
        quietTime = Tweens.Delay(MinDurationForHideRedHealth, this, static bar => bar.FadeLoss(bar.currentRedHealth));
    }

    private void ChangeFactor(float factor)
    {
        if (currentRedHealth is null)
            BeginLoss();
        health.Fill = factor;
        currentRedHealth!.Fill = startRedHealthFactor - factor;
    }

    /// <summary>It lies where the health ended, and grows to the left with the loss.</summary>
    private void BeginLoss()
    {
        startRedHealthFactor = health.Fill;
        currentRedHealth = new Image(loss)
        {
            FillWay = FillWay.Right,
            Rect = new Rect(Length.Full - 16, Length.Full - 16)
            {
                At = Spot.Left, Own = Spot.Right, X = health.Rect.X + startRedHealthFactor * health.Rect.Size.X,
            },
        };
        Children.Add(currentRedHealth);
        Tweens.Delay(MaxShowTimeRedHealth, (Bar: this, Image: currentRedHealth), static loss => loss.Bar.FadeLoss(loss.Image)).LinkTo(currentRedHealth);
    }

    private void FadeLoss(Image? image)
    {
        if (image is null)
            return;
        if (image == currentRedHealth)
        {
            quietTime.Kill();
            currentRedHealth = null;
        }
        image.FadeTo(0, FadeSeconds).LinkTo(image).AlsoOnDone(image.Node, static node => node.Destroy());
    }
}
