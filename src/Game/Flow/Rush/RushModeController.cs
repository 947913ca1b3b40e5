namespace Game;

/// <summary>A short boost of the squad: it runs faster, takes no damage and fires faster. One at a time: a second one makes the first longer.</summary>
public sealed class RushModeController : Singleton<RushModeController>
{
    /// <summary>Seconds of a rush for which nobody gives a length.</summary>
    public float time = 3;

    /// <summary>Of the squad's speed.</summary>
    public float speedMultiplier = 1.6f;

    private readonly List<FollowerPlayer> connectedPlayers = [];
    private float currentRushModeTime;
    private Tween rush;

    static RushModeController() => App.AtReset(static () => OnRushModeStop = null);

    public static event Action? OnRushModeStop;

    public bool IsRushModeStarted { get; private set; }

    /// <param name="customDuration">0 or less for the usual <see cref="time"/></param>
    public void StartRushMode(List<FollowerPlayer> players, float customDuration)
    {
        if (!PlayerController.IsInstanceExist)
            return;
        var duration = customDuration > 0 ? customDuration : time;
        if (IsRushModeStarted)
        {
            duration = MathF.Max(duration, rush.Length - currentRushModeTime);
            TakeBoost();
        }
        GiveBoost(players);
        currentRushModeTime = 0;
        rush = Tweens.Value(this, 0f, duration, duration, static (controller, seconds) => controller.currentRushModeTime = seconds)
            .SetId(this).OnDone(this, static controller => controller.StopRushMode());
    }

    public void StopRushMode()
    {
        if (!IsRushModeStarted)
            return;
        TakeBoost();
        WindowManager.Instance.Hide(WindowType.RushMode);
        OnRushModeStop?.Invoke();
    }

    /// <summary>Asks first, in a window behind which the game stands.</summary>
    public void TryStartRushMode(List<FollowerPlayer> players, Action? rushModeStartedCallback)
    {
        if (IsRushModeStarted)
            return;
        var info = new RushModeWindowInfo();
        WindowManager.Instance.ShowWindow(WindowType.RushMode, info);
        Clock.TimeScale = 0;
        Joystick.Instance.OnPointerUp();
        info.getCurrentTimeFactor = () => currentRushModeTime / time;
        info.onOkButtonClicked += () =>
        {
            StartRushMode(players, -1);
            Clock.TimeScale = 1;
            info.onRushModeStarted?.Invoke();
            rushModeStartedCallback?.Invoke();
        };
    }

    protected override void Destroyed() => Tweens.Kill(this);

    private void GiveBoost(List<FollowerPlayer> players)
    {
        IsRushModeStarted = true;
        connectedPlayers.AddRange(players);
        PlayerController.Instance.MainPointToFollow?.Changes.Give(this, speed: speedMultiplier);
        foreach (var player in connectedPlayers)
            RushOf(player)?.Activate();
    }

    /// <summary>Members may have gone meanwhile.</summary>
    private void TakeBoost()
    {
        rush.Kill();
        IsRushModeStarted = false;
        if (PlayerController.IsInstanceExist)
            PlayerController.Instance.MainPointToFollow?.Changes.TakeBack(this);
        foreach (var player in connectedPlayers)
            RushOf(player)?.Deactivate();
        connectedPlayers.Clear();
    }

    private static RushModeUnitComponent? RushOf(FollowerPlayer player) => player.Exists() ? player.unitDataBehaviour?.rushModeUnitComponent : null;
}
