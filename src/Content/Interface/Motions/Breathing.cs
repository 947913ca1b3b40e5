namespace Content;

/// <summary>For the one thing on a screen that asks to be pressed.</summary>
public sealed class Breathing(float amount = 0.03f, float seconds = 1.1f) : Component, IFrameStep
{
    void IFrameStep.FrameStep() => Node.LocalScale = new Vector3(1 + amount * MathF.Sin((float)(Clock.RealSeconds / seconds % 1) * MathF.Tau));

    protected override void Disable() => Node.LocalScale = Vector3.One;
}
