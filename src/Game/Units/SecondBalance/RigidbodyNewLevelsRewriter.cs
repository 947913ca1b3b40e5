namespace Game;

public sealed class RigidbodyNewLevelsRewriter : NewLevelsRewriter
{
    public required Body rigidbody;
    public required float mass;

    public override void Rewrite(Node caller) => rigidbody.Mass = mass;
}
