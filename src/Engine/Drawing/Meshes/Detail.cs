namespace Engine;

/// <summary>
/// Which mesh of a model is drawn. All are made from the fine one; the <see cref="Quality"/> chooses the coarsest of which nobody sees that it is.
/// </summary>
public enum Detail
{
    Fine,
    Good,
    Fair,
    Plain,
    Coarse,

    /// <summary>For figures of a horde.</summary>
    Rough,

    /// <summary>Only for the sun: it has no paint, and no trifles.</summary>
    Shadow,

    /// <summary>The same for figures of a horde, whose shadows run into each other.</summary>
    RoughShadow,
}
