namespace Engine;

/// <summary>Takes a node along a path.</summary>
internal sealed class PathCore : TweenCore
{
    private Node node = null!;
    private Path path = null!;
    private bool isLocal, faces;
    private Action<int>? atPoint;
    private int reached;

    public static PathCore Take(Node node, Path path, bool isLocal, bool faces, Action<int>? atPoint)
    {
        var core = Spares<PathCore>.Take();
        core.node = node;
        core.path = path;
        core.isLocal = isLocal;
        core.faces = faces;
        core.atPoint = atPoint;
        core.reached = -1;
        core.Target = node;
        return core;
    }

    protected override void Apply(float share, TweenCalls calls)
    {
        var place = path.At(share);
        var way = faces ? path.DirectionAt(share) : Vector3.Zero;
        if (isLocal)
            node.LocalPosition = place;
        else
            node.Position = place;
        if (faces)
            node.Forward = isLocal && node.Parent is { } parent ? parent.ToWorldDirection(way) : way;
        TellPoints(path.PointReachedAt(share), calls);
    }

    protected override void ShowStart()
    {
        base.ShowStart();
        reached = -1;
    }

    public override void Recycle()
    {
        base.Recycle();
        node = null!;
        path = null!;
        atPoint = null;
        Spares<PathCore>.Give(this);
    }

    private void TellPoints(int now, TweenCalls calls)
    {
        if (atPoint is null || calls == TweenCalls.None)
        {
            reached = now;
            return;
        }
        var thisLife = Life;
        while (reached < now && Life == thisLife)
            atPoint(++reached);
        reached = Math.Min(reached, now);
    }
}
