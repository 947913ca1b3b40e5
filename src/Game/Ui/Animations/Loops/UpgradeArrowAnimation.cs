namespace Game;

/// <summary>Lets an arrow rise and sink, for what can be made better now.</summary>
public sealed class UpgradeArrowAnimation : Component
{
    /// <summary>Of one way.</summary>
    public TweenAnimationInfo moveUpAnimationInfo = new(0.5f, 0) { ease = Ease.InOutSine, isNeedIgnoreTimeScale = true };
    public float yOffsetForMove = 10;

    private float startY;

    protected override void Start()
    {
        startY = Node.Rect.Y;
        moveUpAnimationInfo.Setup(Tweens.Value(this, 0f, 1f, moveUpAnimationInfo.Duration, static (arrow, share) => arrow.Rise(share)), Node)
            .SetLoops(Tweens.Endless, Loop.BackAndForth);
    }

    private void Rise(float share) => Node.Rect.Y = startY + yOffsetForMove * share;
}
