namespace Game;

/// <summary>One change that the second balance makes.</summary>
public abstract class NewLevelsRewriter
{
    public abstract void Rewrite(Node caller);
}
