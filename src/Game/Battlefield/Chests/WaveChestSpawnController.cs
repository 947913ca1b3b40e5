namespace Game;

/// <summary>Offers chests after waves.</summary>
public class WaveChestSpawnController : Component
{
    static WaveChestSpawnController() => App.AtReset(static () => OnSteelRewardedChestShown = null);

    /// <summary>A chest that an advertisement paid for has been opened.</summary>
    public static event Action? OnSteelRewardedChestShown;

    protected static void RaiseSteelRewardedChestShown() => OnSteelRewardedChestShown?.Invoke();
}
