namespace Player;

/// <summary>Knows what the screen shows, and acts with one finger. How fast he reacts is his character.</summary>
internal sealed class ModestPlayer(int seed, Temper? temper = null)
{
    private const float GlanceSeconds = 0.5f, ReadSeconds = 1.5f;

    /// <summary>The plain way on through whatever opens, the most wanted first.</summary>
    private static readonly string[] ways = ["Continue", "Stay", "Great!", "No, thanks", "Play"];

    private readonly Finger finger = new();
    private readonly Temper temper = temper ?? Temper.Modest;
    private Commander? commander;
    private double nextGlance, found;

    public void Step()
    {
        commander ??= new Commander(finger, temper.Reaction(seed), temper.BacksOffAt);
        if (Clock.RealSeconds >= nextGlance)
        {
            nextGlance = Clock.RealSeconds + GlanceSeconds;
            if (FindWayOn() is not { } point)
                found = Clock.RealSeconds;
            else if (Clock.RealSeconds >= found + ReadSeconds)
            {
                found = Clock.RealSeconds;
                finger.Tap(point);
                return;
            }
        }
        commander.Step();
    }

    private static Vector2? FindWayOn() => Scenes.Find<RateUsWindow>() is { } question ? Eyes.FindMiddle(question.closeButton) : Eyes.FindKey(ways);
}
