namespace Content.MetaTutorial;

/// <summary>Leaves a single place of the screen bright and open to presses, and points a finger at it.</summary>
public sealed class MetaTutorialUiController : Component, ILateStep
{
    /// <summary>Of its way to the next place, the bright one leaves so much each second.</summary>
    private const float Haste = 14;

    /// <summary>Canvas units: below that height the finger points from above; and how much larger than the open place the bright one is.</summary>
    private const float RoomForFinger = 160, Rim = 24;

    /// <summary>Where the finger's tip lies, from the middle of the place, in shares of its size: on the rim, where it covers no word.</summary>
    private static readonly Vector2 tip = new(0.1f, -0.45f);

    /// <summary>They catch what is pressed below the place, above it, left and right of it.</summary>
    private readonly Image[] blockers = [Blocker(), Blocker(), Blocker(), Blocker()];

    private readonly Node bright = new("Bright") { Rect = OnCanvas() };
    private readonly GroupFadeAnimation fade = Appearing.Fade(seconds: 0.2f);
    private readonly Canvas canvas;
    private (Vector2 Centre, Vector2 Size) goal;

    public MetaTutorialUiController()
    {
        canvas = new Canvas
        {
            Name = "Finger", Order = 2,
            Children =
            {
                blockers[0], blockers[1], blockers[2], blockers[3],
                new Group
                {
                    Name = "Dark", Rect = new Rect(), Components = { fade },
                    Children = { new Dimmer(0.5f) { Window = bright.Rect, Radius = 48, CatchesPresses = false, Children = { bright } }, Hand },
                },
            },
        };
        canvas.Node.IsOn = false;
    }

    public TapHand Hand { get; } = new() { Rect = OnCanvas() };

    public bool IsShown { get; private set; }

    /// <summary>In canvas units.</summary>
    public void DisableInputAroundByScreenPoint(Vector2 rectCenter, Vector2 rectSize)
    {
        goal = (rectCenter, rectSize + new Vector2(Rim));
        if (!IsShown)
        {
            IsShown = canvas.Node.IsOn = Hand.Node.IsOn = true;
            fade.Show();
            Move(1);
        }
        var (width, height) = (canvas.Rect.Size.X, canvas.Rect.Size.Y);
        var (low, high) = (rectCenter - rectSize / 2, rectCenter + rectSize / 2);
        Put(blockers[0], new(0, 0), new(width, low.Y));
        Put(blockers[1], new(0, high.Y), new(width, height));
        Put(blockers[2], new(0, low.Y), new(low.X, high.Y));
        Put(blockers[3], new(high.X, low.Y), new(width, high.Y));
        var isAtLowerEdge = rectCenter.Y < RoomForFinger;
        Hand.Rect.AnchoredPosition = rectCenter + tip * rectSize * (isAtLowerEdge ? -1 : 1);
        Hand.Node.LocalAngles = new Vector3(0, 0, isAtLowerEdge ? 150 : 0);
    }

    public void EnableInputs()
    {
        if (!IsShown)
            return;
        IsShown = Hand.Node.IsOn = false; // while the dark fades, it would point at nothing
        fade.Hide(callback: () => canvas.Node.IsOn = false);
    }

    void ILateStep.LateStep()
    {
        if (IsShown)
            Move(1 - MathF.Exp(-Haste * Clock.RealFrameSeconds));
    }

    protected override void Wake() => Node.Children.Add(canvas);

    private void Move(float share)
    {
        bright.Rect.Size = Vector2.Lerp(bright.Rect.Size, goal.Size, share);
        bright.Rect.AnchoredPosition = Vector2.Lerp(bright.Rect.AnchoredPosition, goal.Centre, share);
    }

    /// <summary>Measured from the lower left corner.</summary>
    private static Rect OnCanvas() => new(0, 0) { At = Spot.BottomLeft, Own = Spot.Centre };

    private static Image Blocker() => new() { Name = "Blocker", CatchesPresses = true, Rect = OnCanvas() };

    private static void Put(Image blocker, Vector2 low, Vector2 high)
    {
        blocker.Rect.Size = Vector2.Max(high - low, Vector2.Zero);
        blocker.Rect.AnchoredPosition = (low + high) / 2;
    }
}
