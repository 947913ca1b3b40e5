namespace Game;

/// <summary>Turns its node from one angle to the next, and rests between them, as the hand of a clock does.</summary>
public sealed class TimeArrowRotationAnimation : BaseLoopAnimation
{
    /// <summary>Degrees, in the order of a round.</summary>
    public List<Vector3> rotationAngles = [];

    /// <summary>Of each turn. The loop's own settings say how long it takes, and how long the hand rests after it.</summary>
    public TweenAnimationInfo rotateAnimationInfo = new();

    protected override Tween CreateOneCycleTween()
    {
        var round = Tweens.Sequence();
        for (var i = 0; i < rotationAngles.Count; i++)
        {
            if (i > 0)
                round.Interval(Delay);
            round.Append(rotateAnimationInfo.Setup(Node.TurnLocallyTo(rotationAngles[i], Duration), Node));
        }
        return round;
    }
}
