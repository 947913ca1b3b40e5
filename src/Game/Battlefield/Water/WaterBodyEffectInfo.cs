namespace Game;

/// <summary>A splash that waits until this body breaks the surface.</summary>
public readonly record struct WaterBodyEffectInfo(Body Body, ITemplate<EffectHandler>? Effect);
