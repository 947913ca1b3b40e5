namespace Engine;

/// <summary>
/// What lies on its node begins where the player's lines begin: those who read from right to left see its rows, lists, bars and arrows
/// the other way round. Its own place, and all that stands beside it, stay.
/// </summary>
public sealed class FollowsText : Component
{
    internal static bool IsTurned(Node node)
    {
        for (var above = View.ReadsFromRight ? node.Parent : null; above is not null; above = above.Parent)
        {
            if (above.Get<FollowsText>() is not null)
                return true;
        }
        return false;
    }
}
