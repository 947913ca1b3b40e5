using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What all shaders know about the picture in the making. The order is that of scene.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct SceneValues
{
    public Matrix4x4 ToPicture, ToSun;
    public Vector4 Eye, Right, Up, Sun, SunColour, SkyColour, GroundColour, RimColour, HazeColour, Ranges, Walker, ShadowTint, LightTint;
}
