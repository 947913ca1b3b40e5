namespace Game;

/// <summary>Swings its node to an angle as the curve says, or turns it on and on.</summary>
public sealed class LoopRotationUIAnimation : BaseLoopAnimation
{
    public bool isPinPongAnimation;

    /// <summary>Turned on by this times <see cref="durationForPinPongAnimation"/> with each cycle.</summary>
    public float speed = 1, durationForPinPongAnimation = 1;

    /// <summary>Degrees that a swing reaches.</summary>
    public float maxAngle;
    public bool shouldSetInitialAngle;
    public float initialAngle;

    private Vector3 beginEulerAngle, eulerAngles;
    private float angleOffset;

    private Vector3 NextAngles => eulerAngles + new Vector3(0, 0, speed * durationForPinPongAnimation);

    public override void StartAnimation()
    {
        angleOffset = maxAngle - beginEulerAngle.Z;
        eulerAngles = Node.Angles;
        base.StartAnimation();
    }

    protected override void Start()
    {
        beginEulerAngle = Node.Angles;
        if (shouldSetInitialAngle && isPinPongAnimation)
            Node.Angles = beginEulerAngle = beginEulerAngle with { Z = initialAngle };
        base.Start();
    }

    protected override Tween CreateOneCycleTween() => isPinPongAnimation
        ? Tweens.Value(this, 0f, 1f, Duration, static (loop, value) => loop.Node.Angles = loop.beginEulerAngle + new Vector3(0, 0, value * loop.angleOffset))
        : Tweens.Value(Node, eulerAngles, NextAngles, Duration, static (node, angles) => node.Angles = angles);

    protected override void PrepareCachedTween(Tween tween)
    {
        if (!isPinPongAnimation)
            tween.SetFrom(eulerAngles).SetTo(NextAngles);
        base.PrepareCachedTween(tween);
    }
}
