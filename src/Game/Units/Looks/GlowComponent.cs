namespace Game;

/// <summary>Lets a hit unit flash.</summary>
public sealed class GlowComponent : Component
{
    public void ActivateGlow() { }
}
