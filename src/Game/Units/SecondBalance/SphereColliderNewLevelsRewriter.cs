namespace Game;

public sealed class SphereColliderNewLevelsRewriter : NewLevelsRewriter
{
    public required SphereCollider sphereCollider;
    public required float radius;

    public override void Rewrite(Node caller) => sphereCollider.Radius = radius;
}
