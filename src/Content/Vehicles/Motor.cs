namespace Content;

/// <summary>One hears it climb through its gears, and sees the dust or spray that it raises.</summary>
internal sealed class Motor(BaseCharacter vehicle, Sound sound, Template<EffectHandler> raised) : Component, IFrameStep
{
    private const float TopSpeed = 9, Gears = 3;

    /// <summary>Of the sound's pitch: at rest, what each gear adds at its beginning, and what it climbs by.</summary>
    private const float Idle = 0.62f, PerGear = 0.13f, Climb = 0.5f;

    /// <summary>Share of the way to the right pitch that is made in a second.</summary>
    private const float Inertia = 7;

    private readonly Speaker speaker = new() { Sound = sound, Loops = true, InWorld = 1 };
    private EffectHandler? dust;

    protected override void Wake()
    {
        IsOn = App.IsDrawn;
        Node.Components.Add(speaker);
    }

    void IFrameStep.FrameStep()
    {
        var isRunning = vehicle is { IsOn: true, IsAlive: true };
        if (isRunning != speaker.IsPlaying)
            Switch(isRunning);
        if (!isRunning)
            return;
        var speed = Math.Min(vehicle.Rigidbody!.Velocity.Length() / TopSpeed, 1) * Gears;
        var gear = MathF.Min(MathF.Floor(speed), Gears - 1);
        var pitch = Idle + gear * PerGear + (speed - gear) * Climb;
        speaker.Pitch += (pitch - speaker.Pitch) * Math.Clamp(Clock.FrameSeconds * Inertia, 0, 1);
    }

    private void Switch(bool isRunning)
    {
        if (isRunning)
        {
            VehicleSounds.Starts.PlayAt(Node.Position);
            speaker.Pitch = Idle;
            speaker.Play();
        }
        else
        {
            speaker.Stop();
        }
        dust ??= raised.Create(vehicle.Model);
        if (isRunning)
            dust.PlayLoopingEffect(true);
        else
            dust.StopEffect();
    }
}
