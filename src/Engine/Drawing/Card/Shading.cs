namespace Engine;

/// <summary>How the light on models is worked out.</summary>
public enum Shading
{
    /// <summary>At each pixel.</summary>
    Full,

    /// <summary>At corners, and spread between them.</summary>
    Simple,

    /// <summary>Not at all: only the depth is wanted.</summary>
    None,
}
