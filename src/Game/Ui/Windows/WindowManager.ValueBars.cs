namespace Game;

/// <summary>Small counters, one below the other, into which coins can fly.</summary>
public sealed partial class WindowManager
{
    public List<ITemplate<ValueBar>> valueBarPrefabs = [];

    /// <summary>The bars hang below this node.</summary>
    public Node? coinBarTransform;

    public float offsetBetweenBars = 110;

    /// <summary>One for each bar.</summary>
    public List<FlyValueUiController> valueControllers = [];

    private readonly List<ValueBar> currentValueBars = [];

    /// <summary>Below the last bar before it that is shown; where it belongs if there is none.</summary>
    public void ShowValueBar(int index, float yOffset = 0)
    {
        if (BarAt(index) is not { IsShowed: false } bar)
            return;
        var height = bar.BeginPosition.Y + offsetBetweenBars + yOffset;
        foreach (var above in currentValueBars[..index])
        {
            if (above.IsShowed)
                height = above.BeginPosition.Y + yOffset;
        }
        bar.Node.Rect.AnchoredPosition = new Vector2(bar.BeginPosition.X, height - offsetBetweenBars);
        bar.Show();
    }

    public void HideValueBar(int index, bool isImmediately = false)
    {
        if (BarAt(index) is { IsShowed: true } bar)
            bar.Hide(isImmediately);
    }

    public void HideAllValueBars(bool isImmediately = false)
    {
        foreach (var bar in currentValueBars)
            bar.Hide(isImmediately);
    }

    public void ChangeCountForValueBar(int index, int count) => BarAt(index)?.ChangeCount(count);

    /// <summary>Coins burst out and fly into a bar.</summary>
    /// <param name="zOffset">Metres before the camera where coins of the world land.</param>
    public void StartValueCollectedAnimation(
        Vector3 startAnimationPosition, int reward, CoinAnimationCallbacks coinAnimationCallbacks, bool isUiAnimation, int coinBarIndex = 0,
        CoinAnimationInfo? newCoinAnimationInfo = null, Vector3? newEndPosition = null, ITemplate<CoinAnimation>? newCoinAnimation = null,
        float? zOffset = null, bool isNeedDisableInput = true, bool canSpeedUpOnTouch = true)
    {
        var index = Math.Clamp(coinBarIndex, 0, valueControllers.Count - 1);
        var bar = currentValueBars[index];
        coinAnimationCallbacks.onEndFly += _ => bar.ValueCollected();
        valueControllers[index].StartCoinAnimation(
            startAnimationPosition, newEndPosition ?? EndAt(bar), reward, coinAnimationCallbacks, newCoinAnimationInfo, newCoinAnimation,
            isUiAnimation, isNeedDisableInput, canSpeedUpOnTouch);

        Vector3 EndAt(ValueBar bar)
        {
            if (isUiAnimation)
                return bar.CoinPosition;
            var camera = Cameras.Main!;
            return camera.ToWorld(new Vector3(bar.CoinViewPortPosition, zOffset ?? -camera.Node.Position.Z));
        }
    }

    private ValueBar? BarAt(int index) => index >= 0 && index < currentValueBars.Count ? currentValueBars[index] : null;
}
