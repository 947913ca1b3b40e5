namespace Game;

/// <summary>Where a coin waits before it flies.</summary>
public enum RandomEndPositionType
{
    /// <summary>In a box.</summary>
    Normal = 0,

    /// <summary>In an upright ring.</summary>
    CircleY = 1,

    /// <summary>In a ring on the ground.</summary>
    CircleZ = 2,
}
