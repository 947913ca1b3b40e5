namespace Engine;

/// <summary>
/// Where each texture is bound for the shaders, which know it by the same name, beginning small. New ones are made at the last one,
/// where they disturb nobody.
/// </summary>
internal enum Unit { Copies, ShadowMap, Map, Dabs, Atlas, Cells, Quads, Picture, Glow, WideGlow, Depth, Making }
