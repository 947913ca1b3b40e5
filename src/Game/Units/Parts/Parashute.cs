namespace Game;

/// <summary>Whoever comes down from the sky hangs on one.</summary>
public sealed class Parashute : Component
{
    public Collider? mainCollider;
    public List<BaseAnimation> parachuteHideAnimations = [];
    public Vector3 localPosition = new(0, 0.724f, -0.065f), characterLocalScale = Vector3.One;

    public void Show() { }

    public void Hide(Action callback) => callback();
}
