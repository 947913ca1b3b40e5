namespace Content;

/// <summary>Other icons for some currencies.</summary>
public sealed class CurrencyRewariteFlyObjectInfo
{
    public Dictionary<CurrencyType, ITemplate<BaseAnimation>> rewriteFlyPrefab = [];
}
