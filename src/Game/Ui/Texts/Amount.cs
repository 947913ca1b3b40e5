namespace Game;

/// <summary>How sums of money and the like are written.</summary>
public static class Amount
{
    /// <summary>12,480, or as the player's language parts thousands.</summary>
    public static string Text(int value) => value.ToString("#,0", PlexaController.Numbers);
}
