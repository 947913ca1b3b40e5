namespace Content.MetaTutorial;

/// <summary>Leaves a single place of the screen bright and open to presses, and points a finger at it.</summary>
public sealed class MetaTutorialUiController : Component, ILateStep
{
    /// <summary>Of its way to the next place, the bright one leaves so much each second.</summary>
    private const float Haste = 14;

    /// <summary>Canvas units. Below that height it points from above.</summary>
    private const float RoomForFinger = 160;

    public required Canvas canvas;

    /// <summary>They catch what is pressed below the place, above it, left and right of it. Each hangs by its middle on the lower left corner.</summary>
    public required Node[] blockedImages;

    /// <summary>The bright place, which is larger than the open one.</summary>
    public required Node maskImage;
    public Vector2 addedSizeToMask;
    public List<BaseAnimation> showHideBlackoutAnimations = [];

    public required Node fingerRectTransform;

    /// <summary>From the middle of the place, in shares of its size.</summary>
    public Vector2 fingerOffset;

    private (Vector2 Centre, Vector2 Size) mask;

    public bool IsShown { get; private set; }

    public float CanvasWidth => canvas.Rect.Size.X;
    public float CanvasHeight => canvas.Rect.Size.Y;

    /// <summary>In canvas units.</summary>
    public void DisableInputAroundByScreenPoint(Vector2 rectCenter, Vector2 rectSize)
    {
        mask = (rectCenter, rectSize + addedSizeToMask);
        if (!IsShown)
        {
            IsShown = canvas.Node.IsOn = true;
            showHideBlackoutAnimations.Show();
            Move(1);
        }
        var (width, height) = (CanvasWidth, CanvasHeight);
        var (low, high) = (rectCenter - rectSize / 2, rectCenter + rectSize / 2);
        Put(blockedImages[0], new(0, 0), new(width, low.Y));
        Put(blockedImages[1], new(0, high.Y), new(width, height));
        Put(blockedImages[2], new(0, low.Y), new(low.X, high.Y));
        Put(blockedImages[3], new(high.X, low.Y), new(width, high.Y));
        var isAtLowerEdge = rectCenter.Y < RoomForFinger;
        fingerRectTransform.IsOn = true;
        fingerRectTransform.Rect.AnchoredPosition = rectCenter + fingerOffset * rectSize * (isAtLowerEdge ? -1 : 1);
        fingerRectTransform.LocalAngles = new Vector3(0, 0, isAtLowerEdge ? 150 : 0);
    }

    public void EnableInputs()
    {
        if (!IsShown)
            return;
        IsShown = false;
        showHideBlackoutAnimations.Hide(callback: () => canvas.Node.IsOn = false);
    }

    void ILateStep.LateStep()
    {
        if (IsShown)
            Move(1 - MathF.Exp(-Haste * Clock.RealFrameSeconds));
    }

    protected override void Wake() => canvas.Node.IsOn = false;

    private void Move(float share)
    {
        var rect = maskImage.Rect;
        rect.Size = Vector2.Lerp(rect.Size, mask.Size, share);
        rect.AnchoredPosition = Vector2.Lerp(rect.AnchoredPosition, mask.Centre, share);
    }

    private static void Put(Node blocker, Vector2 low, Vector2 high)
    {
        blocker.Rect.Size = Vector2.Max(high - low, Vector2.Zero);
        blocker.Rect.AnchoredPosition = (low + high) / 2;
    }
}
