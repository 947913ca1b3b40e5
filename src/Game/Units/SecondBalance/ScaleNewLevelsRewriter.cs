namespace Game;

public sealed class ScaleNewLevelsRewriter : NewLevelsRewriter
{
    public float scaleMultiplier = 1;

    public override void Rewrite(Node caller) => caller.LocalScale *= scaleMultiplier;
}
