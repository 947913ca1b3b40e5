namespace Game;

/// <summary>Whether the player has noticed an offer that stands in the world.</summary>
internal static class OfferSight
{
    /// <summary>Nearer to the edge of the screen, in shares of it, an offer does not count as seen.</summary>
    private const float MAX_X_OFFSET_FOR_TRACK_REWARD = 0.1f, MAX_Y_OFFSET_FOR_TRACK_REWARD = 0.15f;

    public static bool IsSeen(Vector3 place) =>
        Cameras.Main?.ToView(place) is
        {
            X: >= MAX_X_OFFSET_FOR_TRACK_REWARD and <= 1 - MAX_X_OFFSET_FOR_TRACK_REWARD,
            Y: >= MAX_Y_OFFSET_FOR_TRACK_REWARD and <= 1 - MAX_Y_OFFSET_FOR_TRACK_REWARD,
        };
}
