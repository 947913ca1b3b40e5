namespace Game;

public sealed class DefaultObjectInfo
{
    public required ITemplate componentTemplate;

    /// <summary>The copy outlives its scene.</summary>
    public bool isNeedAddOnDontDestroy;
}
