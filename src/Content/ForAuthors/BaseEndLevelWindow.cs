using System.Globalization;

namespace Content;

/// <summary>
/// Ends a level with a reward in coins, which fly into their bar when it is claimed. The game's levels end in a <see cref="CardsEndLevelWindow"/>.
/// </summary>
public abstract class BaseEndLevelWindow : BaseWindow
{
    /// <summary>A window's coins were claimed: so many.</summary>
    public static event Action<WindowType, int>? OnClaimClicked;

    /// <summary>Where coins of the world come from.</summary>
    public static Vector3 CoinBarWorldPosition { get; set; }

    public ClaimButton? claimButton;
    public Label? coinText;

    /// <summary>The number falls as the coins leave.</summary>
    public bool isNeedUseCoinTextInAnimation = true;

    /// <summary>Before the number.</summary>
    public string addedTextInCoins = "";

    public Image? coinImage;
    public Node? coinAnimationStartTransform;
    public EffectGenerationInfo? shineEffectGenerateInfo;
    public bool isUiAnimation = true;
    public CoinAnimationInfo? currentCoinAnimationInfo;

    private int screenReward;
    private EffectHandler? currentEffect;

    static BaseEndLevelWindow() => App.AtReset(static () => (OnClaimClicked, CoinBarWorldPosition) = (null, default));

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        ShowCoins(CoinsCount);
    }

    protected override void Wake()
    {
        claimButton?.Button.Clicked += _ => ClaimButton_OnClick();
        currentEffect = shineEffectGenerateInfo?.CreateAndPlayEffect();
    }

    protected virtual void ClaimAll() => OnClaimClicked?.Invoke(WindowType, CoinsCount);

    protected virtual void ClaimButton_OnClick()
    {
        claimButton?.Button.IsOn = false;
        if (coinText is null)
            ClaimAll();
        else
            StartCoinsAnimations(ClaimAll);
    }

    protected void StartCoinsAnimations(Action callback)
    {
        screenReward = CoinsCount;
        WindowManager.Instance.StartValueCollectedAnimation(
            isUiAnimation ? coinAnimationStartTransform!.Position : CoinBarWorldPosition, screenReward,
            new CoinAnimationCallbacks { onInitialized = CoinLeft, animationEnded = callback }, isUiAnimation, newCoinAnimationInfo: currentCoinAnimationInfo);
    }

    private int CoinsCount => (currentWindowInfo as EndLevelInfo)?.coinsCount ?? 0;

    private void ShowCoins(int count)
    {
        screenReward = count;
        coinText?.Text = addedTextInCoins + count.ToString(CultureInfo.InvariantCulture);
    }

    private void CoinLeft(int share)
    {
        if (!isUiAnimation)
            return;
        screenReward -= share;
        if (isNeedUseCoinTextInAnimation)
            ShowCoins(screenReward);
        if (screenReward != 0)
            return;
        coinText?.IsOn = false;
        coinImage?.IsOn = false;
        currentEffect?.StopEffect();
        currentEffect?.Destroy();
    }
}
