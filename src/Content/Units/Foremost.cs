namespace Content;

/// <summary>Shows its node before whatever stands between it and the player: nearer to his eye, and smaller by just as much.</summary>
internal sealed class Foremost(float metres) : Component, ILateStep
{
    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera || Node.Parent is not { } place)
            return;
        var way = camera.Node.Position - place.Position;
        var share = metres / way.Length();
        Node.Position = place.Position + way * share;
        Node.LocalScale = new Vector3(1 - share);
    }
}
