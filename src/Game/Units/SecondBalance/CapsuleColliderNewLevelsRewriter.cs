namespace Game;

public sealed class CapsuleColliderNewLevelsRewriter : NewLevelsRewriter
{
    public required CapsuleCollider capsuleCollider;
    public required float radius;

    public override void Rewrite(Node caller) => capsuleCollider.Radius = radius;
}
