namespace Game;

/// <summary>
/// One coin of a burst: it springs out to a place of its own, waits there, flies in a curve to where it is counted, and is gone.
/// In the world it keeps its place before the camera all the way.
/// </summary>
public sealed class CoinAnimation : Component, IFrameStep, ILateStep
{
    private const float FirstScale = 0.001f;

    public RandomEndPositionType endPositionType;

    /// <summary>Where it may wait, seen from where it appeared: in a box or in a ring.</summary>
    public MinMaxVector3 minMaxOffset = new();
    public float radius, innerRadius;

    /// <summary>Where it may appear.</summary>
    public MinMaxVector3 minMaxPositionOffset = new();

    public TweenAnimationInfo scaleAnimationInfo = new();
    public List<BaseAnimation> hideAnimations = [];

    private readonly List<Vector3> points = [];
    private CoinAnimationInfo info = null!;
    private Node? frame;
    private Vector3 place;
    private int coinsCount;
    private float currentTime;
    private Action<int>? endMoveCallback;
    private Tween moveTween, scaleTween;

    /// <summary>How fast it flies.</summary>
    public float CurrentMultiply { get; private set; } = 1;

    public bool IsMoveAvailable { get; private set; }

    /// <param name="position">As seen by the next.</param>
    /// <param name="relativeCamera">What it keeps its place to; null for a coin of the interface.</param>
    public void Initialize(Vector3 position, CoinAnimationInfo coinAnimationInfo, int coinCount, Node? relativeCamera = null)
    {
        info = coinAnimationInfo;
        coinsCount = coinCount;
        frame = relativeCamera;
        place = position + Dice.Looks.Between(minMaxPositionOffset.minValue, minMaxPositionOffset.maxValue);
        Node.LocalScale = new Vector3(FirstScale);
        var spread = info.startMoveAnimationInfo;
        moveTween = Tweens.To(this, static coin => coin.place, static (coin, place) => coin.place = place, RandomEnd(place), spread.Duration)
            .SetEase(spread.curve).LinkTo(Node);
        scaleTween = Node.ScaleTo(info.normalScale, scaleAnimationInfo.Duration).SetEase(scaleAnimationInfo.curve).LinkTo(Node);
        Settle();
    }

    public void StartAnimation(Vector3 endPosition, Action<int>? onStartFly, Action<int>? onEndFly)
    {
        onStartFly?.Invoke(coinsCount);
        moveTween.Kill();
        endMoveCallback = onEndFly;
        points.AddRange([place, (place + endPosition) / 2 + Dice.Looks.Between(info.minBezieOffset, info.maxBezieOffset), endPosition]);
        IsMoveAvailable = true;
    }

    public void SpeedUp(float factor)
    {
        CurrentMultiply = factor;
        scaleTween.SetSpeed(factor);
    }

    void IFrameStep.FrameStep()
    {
        if (!IsMoveAvailable)
            return;
        currentTime += Clock.FrameSeconds * CurrentMultiply;
        var flight = info.moveAnimationInfo;
        var share = flight.Duration > 0 ? Math.Clamp(currentTime / flight.Duration, 0, 1) : 0;
        place = BezierCurveHelper.GetBezierPositionForTime(flight.curve.At(share), points);
        if (currentTime < flight.Duration)
            return;
        IsMoveAvailable = false;
        hideAnimations.Hide(callback: Node.Destroy);
        endMoveCallback?.Invoke(coinsCount);
    }

    /// <summary>After the camera has moved.</summary>
    void ILateStep.LateStep() => Settle();

    private void Settle() => Node.Position = frame is null ? place : frame.Position + frame.ToWorldDirection(place);

    private Vector3 RandomEnd(Vector3 start)
    {
        if (endPositionType == RandomEndPositionType.Normal)
            return start + Dice.Looks.Between(minMaxOffset.minValue, minMaxOffset.maxValue);
        var side = Dice.Looks.InCircle() * radius;
        if (side.Length() < innerRadius)
            side = Vector2.Normalize(side) * Dice.Looks.Between(innerRadius, radius);
        return start + (endPositionType == RandomEndPositionType.CircleY ? new Vector3(side, 0) : new Vector3(side.X, 0, side.Y));
    }
}
