namespace Engine;

/// <summary>What a camera wipes away before it draws.</summary>
public enum Clearing
{
    /// <summary>Everything, to its background.</summary>
    All,

    /// <summary>Only who stands before whom: it draws over what is there.</summary>
    Depth,
    Nothing,
}
