namespace Content;

/// <summary>Leads to one of the game's pages. Whoever comes back from there for the first time gets coins for it.</summary>
public sealed class SocialNetworkButton : Component, IPaused
{
    private const string IS_FOLLOWED_ON_NETWORK_PREFIX = "is_followed_in_";

    /// <summary>Metres before the camera where coins of the world appear.</summary>
    private const float FAR_DISTANCE_CAMERA = 5;

    /// <summary>The one on its node, unless set.</summary>
    public Button? button;
    public bool isUiAnimation = true;

    /// <summary>The value bar that gets the coins.</summary>
    public int coinBarIndex;

    /// <summary>An https address.</summary>
    public required string url;
    public required string socialNetworkName;

    /// <summary>Shows what it pays.</summary>
    public required BaseAnimation showHideMoneyAnimation;

    /// <summary>Where the coins come from.</summary>
    public required Node moneyTransform;
    public int reward;

    private bool isClicked;

    private string Key => IS_FOLLOWED_ON_NETWORK_PREFIX + socialNetworkName;
    private bool IsFollowedInNetwork => App.Store.GetInt(Key) == 1;

    void IPaused.Paused() => Pay();

    void IPaused.Resumed() => Pay();

    protected override void Wake()
    {
        if (IsFollowedInNetwork)
            showHideMoneyAnimation.Hide(isImmediately: true);
        else
            showHideMoneyAnimation.Show();
        (button ??= Node.Need<Button>()).Clicked += _ => Open();
        Device.FocusReturned += Pay;
    }

    protected override void Destroyed() => Device.FocusReturned -= Pay;

    private void Open()
    {
        isClicked |= !IsFollowedInNetwork;
        Device.OpenPage(url);
    }

    private void Pay()
    {
        if (!isClicked)
            return;
        isClicked = false;
        App.Store.Set(Key, 1);
        var callbacks = new CoinAnimationCallbacks
        {
            onEndFly = static count => ProgressManager.CoinsCount += count,
            animationEnded = () => showHideMoneyAnimation.Hide(),
        };
        var start = isUiAnimation ? moneyTransform.Position : Cameras.Main!.ToWorld(new Vector3(OnScreen(moneyTransform), FAR_DISTANCE_CAMERA));
        WindowManager.Instance.StartValueCollectedAnimation(
            start, reward, callbacks, isUiAnimation, coinBarIndex, zOffset: isUiAnimation ? null : FAR_DISTANCE_CAMERA);
    }

    private static Vector2 OnScreen(Node node) => new Vector2(node.Position.X, node.Position.Y) / View.CanvasSize;
}
