namespace Game;

/// <summary>
/// Whether a squad on foot stands in a ring, as the player sees it: it is enough that one member does. He looks down on them from the base, so that
/// whoever stands on that side of a ring covers ground in it that is a step ahead of his feet.
/// </summary>
public static class SquadReach
{
    /// <summary>Metres; and from a soldier's middle to the circle on the ground that shows where he stands.</summary>
    private const float StepAhead = 0.8f, Circle = 0.5f;

    /// <summary>Metres from the squad's middle to a ring in which one of them is seen; else 0.</summary>
    public static float To(Vector3 middle, float ring) => IsAnyWithin(middle, ring, StepAhead) ? DistanceTo(middle) : 0;

    /// <summary>The same to something that one of them touches.</summary>
    public static float ToTouched(Vector3 middle, float radius) => IsTouching(middle, radius) ? DistanceTo(middle) : 0;

    public static bool IsTouching(Vector3 middle, float radius) => IsAnyWithin(middle, radius, 0);

    private static float DistanceTo(Vector3 middle) => PlayerController.Instance.MainPointToFollow!.DistanceTo(middle);

    private static bool IsAnyWithin(Vector3 middle, float ring, float ahead)
    {
        if (PlayerController.Instance.MainPointToFollow is not { } lead)
            return false;
        foreach (var member in PlayerController.Instance.AliveFriendlyCharacters)
        {
            if (member is not FollowerPlayer { FollowOffset: var offset })
                continue;
            var way = middle - lead.Position - offset;
            if (new Vector2(way.X, way.Z - Math.Clamp(way.Z, 0, ahead)).Length() < ring + Circle)
                return true;
        }
        return false;
    }
}
