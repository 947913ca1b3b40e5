namespace Content;

/// <summary>Lies over a screen, and lets pieces fly across it in wide bows.</summary>
public sealed class FlightArea : Piece
{
    private const int CoinsOfBurst = 10;

    private readonly Node lowest = Mark(-420, -200), highest = Mark(420, 500);

    private readonly FlyValueUiController coins = new()
    {
        animationCoinPrefab = FlyingPieces.CoinOf(CurrencyType.Money),
        coinAnimationInfo = new()
        {
            animationsCoinsCount = CoinsOfBurst, delayBetweenCoins = 0.03f, delayForStartFly = 0.45f,
            minBezieOffset = new(-260, -160, 0), maxBezieOffset = new(260, 160, 0),
            startMoveAnimationInfo = new(0.35f, 0) { curve = Curve.Through((0, 0), (0.4f, 0.8f), (1, 1)) },
            moveAnimationInfo = new(0.5f, 0) { curve = Curve.Through((0, 0), (0.5f, 0.3f), (1, 1)) },
        },
    };

    /// <summary>Balances that coins are still on their way to.</summary>
    private readonly List<CurrencyType> unpaid = [];

    public FlightArea()
    {
        Rect = new Rect();
        Components.Add(Controller, coins);
        Children.Add(lowest, highest);
    }

    public FlyValueInUiController Controller { get; } = new();

    /// <param name="to">none for money that finds its balance by itself</param>
    public FlyControlPoints Route(Template<BaseAnimation> piece, Node from, Node? to = null)
    {
        if (to is null)
            Children.Add(to = Mark(0, 0));
        return new FlyControlPoints { item = piece, startPoint = from, endPoint = to, minControlPoint = lowest, maxControlPoint = highest };
    }

    /// <summary>Of rewards from their pictures to where they are kept.</summary>
    public AnimateFlyObjectsInfo OfRewards() => new() { sky = this, flyControlPoints = Route(FlyingPieces.Card, this) };

    /// <summary>
    /// Coins burst out of a picture, and fly into their balance, which counts up as they land. Only for the eye: they are the player's already.
    /// A tap hurries them.
    /// </summary>
    public void Pay(CurrencyType currency, int amount, Node from, Action? callback = null, bool blocksInput = false)
    {
        var balances = CurrencyItemsController.Instance;
        balances.ShowValueBar(currency);
        if (!balances.ContainsItem(currency))
        {
            callback?.Invoke();
            return;
        }
        unpaid.Add(currency);
        coins.StartCoinAnimation(
            from.Position, balances.GetCurrencyItemPosition(currency), amount, new CoinAnimationCallbacks { onEndFly = Land, animationEnded = End },
            newCoinAnimation: FlyingPieces.CoinOf(currency), isNeedDisableInput: blocksInput);

        void Land(int share)
        {
            CurrencyManager.AddCurrency(currency, share, AddingType.Ui, null);
            FlyValueInUiController.TellOfLanding();
        }

        void End()
        {
            unpaid.Remove(currency);
            if (!unpaid.Contains(currency))
                CurrencyManager.ShowStored(currency);
            callback?.Invoke();
        }
    }

    /// <summary>Nobody sees the last coins land.</summary>
    protected override void Destroyed() => unpaid.ForEach(CurrencyManager.ShowStored);

    private static Node Mark(float x, float y) => new("Mark") { Rect = new Rect(0, 0) { X = x, Y = y } };
}
