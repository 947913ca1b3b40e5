namespace Engine;

/// <summary>Where each texture is bound for the shaders, which know it by the same name, beginning small.</summary>
internal enum Unit { Copies, ShadowMap, Map, Dabs, Atlas, Cells, Picture, Glow, WideGlow, Depth }
