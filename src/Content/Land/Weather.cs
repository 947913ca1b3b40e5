namespace Content;

/// <summary>Keeps snow, sand or leaves over the part of the land that the camera sees.</summary>
public sealed class Weather(Template<EffectHandler> effect) : Component, ILateStep
{
    protected override void Start() => Node.Children.Add(effect.Alive());

    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera)
            return;
        var (eye, forward) = (camera.Node.Position, camera.Node.Forward);
        if (forward.Y < -0.1f)
            Node.Position = (eye - forward * (eye.Y / forward.Y)) with { Y = 0 };
    }
}
