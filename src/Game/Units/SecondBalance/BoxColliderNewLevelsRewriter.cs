namespace Game;

public sealed class BoxColliderNewLevelsRewriter : NewLevelsRewriter
{
    public required BoxCollider boxCollider;
    public required Vector3 center, size;

    public override void Rewrite(Node caller) => (boxCollider.Centre, boxCollider.Size) = (center, size);
}
