namespace Content;

/// <summary>How much sooner than its middle a squad stands in a ring, as the player sees it.</summary>
internal static class SquadReach
{
    private const float Most = 0.9f;

    /// <summary>Metres to the outermost member.</summary>
    public static float Measure()
    {
        var reach = 0f;
        foreach (var member in PlayerController.Instance.AliveFriendlyCharacters)
        {
            if (member is FollowerPlayer follower)
                reach = MathF.Max(reach, (follower.FollowOffset with { Y = 0 }).Length());
        }
        return MathF.Min(reach, Most);
    }
}
