namespace Content;

/// <summary>Birds that circle over a land, until they are in the way of a picture.</summary>
internal sealed class Flock : Component
{
    /// <summary>Metres that it rises, and in how many seconds.</summary>
    private const float Rise = 25, Seconds = 1;

    public void FlyOff()
    {
        Node.Get<Moving>()?.IsOn = false;
        Node.MoveTo(Node.Position + Vector3.UnitY * Rise, Seconds).SetEase(Ease.InQuad).SetClock(TweenClock.Real).LinkTo(Node)
            .OnDone(Node, static node => node.IsOn = false);
    }
}
