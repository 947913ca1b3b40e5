namespace Content;

/// <summary>What flies from a prize into its balance.</summary>
public static class FlyingPieces
{
    public static readonly Template<BaseAnimation>
        Money = Of(Icons.Money), Steel = Of(Icons.Steel), Gold = Of(Icons.Gold), RankPoint = Of(Icons.RankPoint), Ticket = Of(Icons.Ticket),
        Star = Of(Icons.Star), Card = Of(Icons.Cards);

    private static readonly Dictionary<CurrencyType, Template<CoinAnimation>> coins = [];

    /// <summary>One of a burst.</summary>
    public static Template<CoinAnimation> CoinOf(CurrencyType currency)
    {
        if (!coins.TryGetValue(currency, out var coin))
            coins[currency] = coin = new Template<CoinAnimation>($"Coins/{currency}", () => Coin(CommonObjectsData.GetCurrencyData(currency).mainIcon));
        return coin;
    }

    private static Image Coin(IPicture? picture)
    {
        var shrink = new ScaleAnimation { hideUiAnimationInfo = new(0.1f, 0) };
        return new Image(picture)
        {
            Rect = new Rect(84, 84),
            Components =
            {
                shrink,
                new CoinAnimation
                {
                    endPositionType = RandomEndPositionType.CircleY, radius = 190, innerRadius = 70,
                    scaleAnimationInfo = new(0.2f, 0) { curve = Springs.Overshoot }, hideAnimations = { shrink },
                },
            },
        };
    }

    private static Template<BaseAnimation> Of(Icon icon) => new(icon.Name.Replace("Icons", "Flying"), () => new Image(icon)
    {
        Rect = new Rect(84, 84),
        Components =
        {
            new ScaleAnimation
            {
                setInBegin = true,
                showUiAnimationInfo = new(0.12f, 0) { ease = Ease.OutBack, isNeedIgnoreTimeScale = true },
                hideUiAnimationInfo = new(0.1f, 0) { isNeedIgnoreTimeScale = true },
            },
        },
    });
}
