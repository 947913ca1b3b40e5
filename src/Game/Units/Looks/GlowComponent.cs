namespace Game;

/// <summary>Lets a hit unit flash.</summary>
public sealed class GlowComponent : Component
{
    public ModelView? renderer;
    public GlowInfo takeDamageDefaultGlowInfo = new();

    private Tween glow;
    private Look own;

    /// <summary>A running one begins again.</summary>
    public void ActivateGlow()
    {
        if (renderer is null || !App.IsDrawn)
            return;
        if (!glow.IsPlaying)
            own = renderer.Look;
        if (glow.IsActive)
        {
            glow.Restart();
            return;
        }
        var info = takeDamageDefaultGlowInfo;
        var brighten = Tweens.Value(this, 0f, 1f, info.takeDamageGlowAnimationInfo.Duration, static (glow, share) => glow.Show(share));
        glow = info.takeDamageGlowAnimationInfo.Setup(brighten, Node).SetLoops(2 * info.recycleCount, Loop.BackAndForth).Keep();
    }

    protected override void Disable()
    {
        if (glow.IsPlaying)
            Show(0);
        glow.Kill();
    }

    private void Show(float share)
    {
        var info = takeDamageDefaultGlowInfo;
        ref var look = ref renderer!.Look;
        look.RimPower = float.Lerp(own.RimPower, info.targetRimValue, share);
        look.RimColour = Colour.Lerp(own.RimColour, info.targetColor, share);
        look.Flash = float.Lerp(own.Flash, info.targetFlash, share);
    }
}
