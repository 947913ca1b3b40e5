namespace Game;

/// <summary>One arrow from the pool, that grows when it is shown and shrinks when it is hidden.</summary>
internal sealed class MarkerArrow
{
    private readonly Vector3 fullScale;
    private bool isShrinking;

    private MarkerArrow(Node node)
    {
        Node = node;
        fullScale = node.LocalScale;
        node.LocalScale = Vector3.Zero;
        node.IsOn = false;
    }

    public Node Node { get; }

    /// <summary>Hidden at first. None without a template.</summary>
    public static MarkerArrow? Take(ITemplate<Node>? template, Vector3 position, Node parent) =>
        template is null ? null : new MarkerArrow(Pool.Take(template, position, template.Sample.LocalRotation, parent));

    public void Show(bool isWanted, TweenAnimationInfo info)
    {
        if (!isWanted)
        {
            Hide(info);
        }
        else if (!Node.IsOn)
        {
            Node.IsOn = true;
            ScaleTo(fullScale, info);
        }
    }

    /// <summary>It shrinks to the end, even if somebody wants it again meanwhile.</summary>
    public void Hide(TweenAnimationInfo info)
    {
        if (!Node.IsOn || isShrinking)
            return;
        isShrinking = true;
        ScaleTo(Vector3.Zero, info).OnDone(this, static arrow => arrow.Node.IsOn = arrow.isShrinking = false);
    }

    public void Return()
    {
        Tweens.Kill(this);
        Pool.Return(Node);
    }

    private Tween ScaleTo(Vector3 scale, TweenAnimationInfo info)
    {
        Tweens.Kill(this);
        return info.Setup(Node.ScaleTo(scale, info.Duration), (object)this);
    }
}
