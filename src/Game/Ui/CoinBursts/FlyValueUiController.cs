namespace Game;

/// <summary>Lets a handful of coins burst out of a reward and fly into a value bar, each with its share. A tap hurries them.</summary>
public sealed class FlyValueUiController : Component
{
    public required ITemplate<CoinAnimation> animationCoinPrefab;
    public CoinAnimationInfo coinAnimationInfo = new();

    /// <summary>Sees bursts in the world.</summary>
    public Camera? renderCamera;

    /// <param name="relativeTransform">What coins in the world keep their place to: the camera, unless set.</param>
    public void StartCoinAnimation(
        Vector3 startCoinPosition, Vector3 endCoinPosition, int reward, CoinAnimationCallbacks coinAnimationCallbacks,
        CoinAnimationInfo? newCoinAnimationInfo = null, ITemplate<CoinAnimation>? newCoinAnimation = null, bool isUiAnimation = true,
        bool isNeedDisableInput = true, bool canSpeedUpOnTouch = true, Node? relativeTransform = null)
    {
        var info = newCoinAnimationInfo ?? coinAnimationInfo;
        if (Math.Min(info.animationsCoinsCount, reward) <= 0)
        {
            coinAnimationCallbacks.animationEnded?.Invoke();
            return;
        }
        var frame = isUiAnimation ? null : relativeTransform ?? renderCamera!.Node;
        if (isNeedDisableInput)
            TouchManager.DisableInput(this);
        var burst = new CoinBurst(newCoinAnimation ?? animationCoinPrefab, info, coinAnimationCallbacks)
        {
            Parent = Node, Frame = frame, Start = SeenFrom(frame, startCoinPosition), End = SeenFrom(frame, endCoinPosition),
            Reward = reward, SpeedAfterTap = canSpeedUpOnTouch ? coinAnimationInfo.coinsFlySpeedMultiply : 1,
        };
        Run(Play(burst));
    }

    protected override void Disable() => Release();

    private IEnumerator<Wait> Play(CoinBurst burst)
    {
        while (!burst.Step())
            yield return Wait.Frame;
        yield return Wait.RealSeconds(burst.Info.delayAfterAnimation);
        Release();
        burst.Callbacks.animationEnded?.Invoke();
    }

    private static Vector3 SeenFrom(Node? frame, Vector3 position) => frame is null ? position : frame.ToLocalDirection(position - frame.Position);

    private void Release()
    {
        if (TouchManager.IsInstanceExist)
            TouchManager.EnableInput(this);
    }
}
