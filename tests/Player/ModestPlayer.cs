namespace Player;

/// <summary>Knows what the screen shows, and acts with one finger. How fast he reacts is his character.</summary>
internal sealed class ModestPlayer(int seed, Temper? temper = null)
{
    private const float GlanceSeconds = 0.5f, ReadSeconds = 1.5f;

    /// <summary>Of the base's health.</summary>
    private const float WorriesBelow = 0.7f;

    /// <summary>The plain way on through whatever opens, the most wanted first.</summary>
    private static readonly string[] ways = ["Continue", "Stay", "Great!", "No, thanks", "To menu", "Play"];

    private readonly Finger finger = new();
    private readonly Temper temper = temper ?? Temper.Modest;
    private Commander? commander;
    private SaveBaseLevel? battlefield;
    private double nextGlance, found;

    /// <summary>He has gone on once after his base had fallen.</summary>
    private bool hasHadEnough;

    /// <summary>Nobody watches advertisements in the middle of a battle that needs no help.</summary>
    private static bool IsFightingWell =>
        LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { IsDecided: false, MainBase.CurrentHealthFactor: > WorriesBelow };

    public void Step()
    {
        var level = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;
        if (level != battlefield)
            commander = null; // he would keep the old one in memory
        battlefield = level;
        commander ??= new Commander(finger, temper, temper.Reaction(seed));
        if (Clock.RealSeconds >= nextGlance)
        {
            nextGlance = Clock.RealSeconds + GlanceSeconds;
            if (FindWayOn() is not { } point)
                found = Clock.RealSeconds;
            else if (Clock.RealSeconds >= found + ReadSeconds)
            {
                found = Clock.RealSeconds;
                hasHadEnough |= Scenes.Find<ReviveWindow>() is not null;
                finger.Tap(point);
                return;
            }
        }
        commander.Step();
    }

    private Vector2? FindWayOn()
    {
        if (Scenes.Find<RateUsWindow>() is { } question)
            return Eyes.FindMiddle(question.Node.GetAllBelow<IconButton>().First(static key => key.Icon.Picture == Icons.Close).Button);
        var isTempted = temper.TakesOffers && !IsFightingWell && !(hasHadEnough && Scenes.Find<ReviveWindow>() is not null);
        return (isTempted ? Eyes.FindOffer() : null) ?? Eyes.FindKey(ways);
    }
}
