namespace Game;

/// <summary>Comes back once more from behind a place in the air, and hangs there while the player sees what he has earned.</summary>
internal sealed class Farewell(Vector3 place) : Component, IFrameStep
{
    /// <summary>Metres, and the seconds after which a third of them is left.</summary>
    private const float From = 30, Approach = 0.7f;

    private const float Sway = 0.25f, SwaySeconds = 2.4f, Heading = 30, DegreesPerSecond = 14;

    private float seconds;

    void IFrameStep.FrameStep()
    {
        seconds += Clock.RealFrameSeconds;
        var sway = Sway * MathF.Sin(seconds / SwaySeconds * MathF.Tau);
        Node.Position = place + new Vector3(0, sway, -From * MathF.Exp(-seconds / Approach));
        Node.Angles = new Vector3(0, Heading + DegreesPerSecond * seconds, 0);
    }
}
