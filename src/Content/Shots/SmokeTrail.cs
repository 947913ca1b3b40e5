namespace Content;

/// <summary>Smoke behind a shot. It stays in the air for a while when the shot is gone.</summary>
internal sealed class SmokeTrail(Template<EffectHandler> smoke) : Component, ILateStep
{
    private const float SecondsToFade = 1;

    private Held<EffectHandler> trail;

    void ILateStep.LateStep() => trail.Value?.Node.SetPose(Node.Position, Node.Rotation);

    protected override void Wake() => IsOn = App.IsDrawn;

    protected override void Enable()
    {
        var fresh = Pool.Take(smoke, Node.Position, Node.Rotation);
        fresh.PlayEffectWithoutDestroy();
        trail = fresh;
    }

    protected override void Disable()
    {
        if (trail.Value is not { } old)
            return;
        old.StopEffect();
        Tweens.Delay(SecondsToFade, old, static old => old.Destroy()).LinkToLife(old.Node);
        trail = default;
    }
}
