using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One flat picture in the world, as the graphics card takes it: four times four floats.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct PuffQuad
{
    /// <summary>Its middle.</summary>
    public Vector3 At;

    /// <summary>How far its depth is pulled towards the eye, so that the ground does not cut it.</summary>
    public float Pull;

    /// <summary>From the middle to its right edge.</summary>
    public Vector3 Across;

    /// <summary>A <see cref="Puff"/>.</summary>
    public float Kind;

    /// <summary>From the middle to its upper edge.</summary>
    public Vector3 Along;

    /// <summary>Makes two of a kind look different.</summary>
    public float Seed;

    /// <summary>Linear light, above 1 where it glows; w is the alpha.</summary>
    public Vector4 Light;
}
