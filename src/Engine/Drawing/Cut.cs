namespace Engine;

/// <summary>How a model is parted at its <see cref="Look.CutHeight"/>.</summary>
public enum Cut
{
    /// <summary>It is whole.</summary>
    None,

    /// <summary>Nothing is drawn above, and its edge glows.</summary>
    Above,

    /// <summary>Nothing is drawn below; above it is a ghost of light.</summary>
    Hologram,
}
