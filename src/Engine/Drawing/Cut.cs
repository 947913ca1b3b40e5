namespace Engine;

/// <summary>What happens to a model above its <see cref="Look.CutHeight"/>.</summary>
public enum Cut
{
    /// <summary>Nothing: it is whole.</summary>
    None,

    /// <summary>It is not drawn there.</summary>
    Above,

    /// <summary>It is not drawn there, and see-through and striped with light below.</summary>
    Hologram,
}
