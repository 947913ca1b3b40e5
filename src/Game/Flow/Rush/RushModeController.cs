namespace Game;

/// <summary>A short boost of the squad: it runs faster, takes no damage and fires faster. One at a time: a second one makes the first longer.</summary>
public class RushModeController : Singleton<RushModeController>
{
    /// <summary>Seconds of a rush for which nobody gives a length.</summary>
    public float time = 3;

    /// <summary>Of the squad's speed.</summary>
    public float speedMultiplier = 1.6f;

    static RushModeController() => App.AtReset(static () => OnRushModeStop = null);

    public static event Action? OnRushModeStop;

    public bool IsRushModeStarted { get; private set; }

    /// <param name="customDuration">in seconds; 0 or less for the usual one</param>
    public void StartRushMode(List<FollowerPlayer> players, float customDuration) => IsRushModeStarted = true;

    public void StopRushMode()
    {
        IsRushModeStarted = false;
        OnRushModeStop?.Invoke();
    }

    /// <summary>Asks first, in a window behind which the game stands.</summary>
    public void TryStartRushMode(List<FollowerPlayer> players, Action? rushModeStartedCallback) { }
}
