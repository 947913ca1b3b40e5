namespace Gallery;

internal static partial class Trials
{
    private static readonly Template<CurrencyCounter> counter = new("Gallery/PriceOfOneKind", static () =>
    {
        var icon = new Image { Rect = new Rect(90, 90) };
        var number = new Label("", Lettering.Headline) { Rect = new Rect(Length.Fit, 100) };
        return new Row
        {
            Gap = 10, Align = Spot.Centre, Rect = new Rect(280, 100), Components = { new CurrencyCounter { currencyItem = icon, currencyText = number } },
            Children = { icon, number },
        };
    });

    /// <summary>The largest part stands above the others, and all count down while they are paid.</summary>
    private static (Node, Action) Prices()
    {
        var grow = Appearing.Grow();
        var list = new Column { Gap = 20, Rect = new Rect(700, 240) };
        var price = new GateCurrencyPopup
        {
            currencyRoot = list, currencyCounter = counter, showAnimation = grow,
            horizontalGroup = new Template<Node>("Gallery/PricesBelow",
                static () => new Row { Gap = 40, Align = Spot.Centre, Rect = new Rect(Length.Full, 100) }),
        };
        Dictionary<CurrencyType, int> whole = new() { [CurrencyType.Steel] = 20, [CurrencyType.Money] = 150, [CurrencyType.Gold] = 5 };
        return (new Panel(Panels.Dark) { Rect = new Rect(760, 320), Components = { grow, price }, Children = { list } }, () =>
        {
            price.Initialize([], whole, isReinitialize: true, isNeedShow: true);
            foreach (var (kind, amount) in whole)
                Tweens.Value(price, 0f, amount, 1.5f, (price, paid) => price.UpdateValue(kind, (int)paid)).LinkTo(price.Node);
        });
    }

    private static (Node, Action) Earnings()
    {
        var title = new Label("", Lettering.Title)
        {
            ShrinksToFit = false, Rect = new Rect(Length.Full, 100), Components = { new UiLocalizationItemText { key = "idlerewardwindow_quickearnings" } },
        };
        var list = new Column { Gap = 30, Rect = new Rect(600, Length.Fit), Children = { title } };
        var earnings = new List<UiCurrencySettings>();
        foreach (var kind in (ReadOnlySpan<CurrencyType>)[CurrencyType.Steel, CurrencyType.Money, CurrencyType.Gold])
        {
            var slide = Appearing.Slide(new Vector2(-1100, 0), earnings.Count * 0.15f);
            var grow = Appearing.Pop();
            var number = new Label("", Lettering.Headline) { Rect = new Rect(260, 110), Components = { grow } };
            earnings.Add(new UiCurrencySettings { moneyText = number, resourceType = kind, moveAnimation = slide, scaleAnimation = grow });
            list.Children.Add(new Row
            {
                Gap = 20, Rect = new Rect(Length.Full, 120), Components = { slide },
                Children = { new Image(CommonObjectsData.GetCurrencyData(kind).mainIcon) { Rect = new Rect(110, 110) }, number },
            });
        }
        return (list, () =>
        {
            foreach (var earned in earnings)
            {
                earned.moneyText.Text = $"+{10 * (int)earned.resourceType}";
                earned.moveAnimation!.Hide(isImmediately: true);
                earned.moveAnimation.Show();
                earned.scaleAnimation!.Hide(isImmediately: true);
                earned.scaleAnimation.Show();
            }
        });
    }
}
