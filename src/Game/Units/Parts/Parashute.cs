namespace Game;

/// <summary>Whoever comes down from the sky hangs on one.</summary>
public sealed class Parashute : Component
{
    public Collider? mainCollider;
    public List<BaseAnimation> parachuteHideAnimations = [];

    /// <summary>Where it is above whom it carries, and how large.</summary>
    public Vector3 localPosition = new(0, 0.724f, -0.065f), characterLocalScale = Vector3.One;

    /// <summary>For <see cref="Hide"/>.</summary>
    public Action BackToPool => field ??= () => Pool.Return(Node);

    public void Show()
    {
        mainCollider?.IsOn = true;
        Node.IsOn = true;
        Node.LocalScale = characterLocalScale;
        Node.LocalPosition = localPosition;
    }

    /// <param name="callback">when it has folded</param>
    public void Hide(Action callback)
    {
        mainCollider?.IsOn = false;
        parachuteHideAnimations.Hide(callback: callback);
    }
}
