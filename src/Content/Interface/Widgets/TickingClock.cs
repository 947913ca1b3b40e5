namespace Content;

/// <summary>Its hands go on a quarter of a round each second: something rests, and will be there again.</summary>
public sealed class TickingClock : Piece
{
    public TickingClock(float size)
    {
        Rect = new Rect(size, size);
        Components.Add(new Image(Icons.Clock));
        Components.Add(new TimeArrowRotationAnimation
        {
            rotationAngles = [new(0, 0, -90), new(0, 0, -180), new(0, 0, -270), Vector3.Zero],
            animationInfo = new(0.25f, 0.75f) { isNeedIgnoreTimeScale = true }, rotateAnimationInfo = new() { ease = Ease.OutBack },
        });
    }
}
