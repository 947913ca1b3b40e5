namespace Content;

/// <summary>The balances at the top of the screen, in one of three arrangements.</summary>
public static class BalanceBar
{
    private const float Width = 250, Height = 72, Gap = 24;

    /// <summary>Canvas units that the key in the other corner of the screen needs.</summary>
    private const float KeyRoom = 210;

    private static readonly Template<BarCurrencyItem> balance = new("Interface/Balance", () =>
    {
        var bar = new CurrencyBar(Icons.Money, "") { Rect = new Rect(Width, Height) };
        var slide = Appearing.Slide(new Vector2(0, 220));
        var item = new BarCurrencyItem
        {
            text = bar.Amount, image = bar.Picture, transformToScale = bar.Picture, flyUiCurrencyPosition = bar.Picture, moveAnimation = slide,
        };
        bar.Components.Add(slide, item);
        return bar;
    });

    /// <summary>Up to that key, or to what stands in the middle of a broad screen's upper edge.</summary>
    private static float Room => GameWindow.IsBroad ? (View.CanvasSize.X - View.Column.X) / 2 : View.CanvasSize.X - KeyRoom;

    /// <param name="canHide">Balances of little use go after a while.</param>
    public static Node With(bool canHide, params CurrencyType[] balances)
    {
        var slide = Appearing.Slide(new Vector2(0, 220));
        slide.setInBegin = false; // it is there from the beginning
        var layouts = new[]
        {
            Layout(CurrencyBarSortingType.Horizontal, new Row
            {
                Gap = Gap, Align = Spot.Left, Rect = new Rect(Length.Full, Height) { At = Spot.Top, Pivot = Spot.TopLeft }, Components = { new Fitting() },
            }),
            Layout(CurrencyBarSortingType.Vertical, new Column { Gap = Gap, Align = Spot.TopLeft, Rect = new Rect(Width, Length.Full) { At = Spot.Left } }),
            Layout(CurrencyBarSortingType.Grid, new Grid(3) { Gap = Gap, Align = Spot.TopLeft, CellWidth = Width, CellHeight = Height }),
        };
        var bar = new CurrencyItemsController
        {
            currencyItemPrefab = balance, defaultCurrencies = [.. balances], canHideCurrencyBars = canHide,
            showHideCurrencyAnimation = slide, currencyBarSpawnedSortings = [.. layouts],
        };
        return new Node("Balances")
        {
            Rect = new Rect(Length.Full - Space.Margin * 2, 400) { At = Spot.Top, Y = -Space.Margin }, Components = { bar, slide },
            Children = { Array.ConvertAll(layouts, static layout => layout.Node) },
        };
    }

    private static CurrencyBarSorting Layout(CurrencyBarSortingType type, Arranger arranger)
    {
        var layout = new CurrencyBarSorting { currencyBarSortingType = type };
        arranger.Components.Add(layout);
        return layout;
    }

    /// <summary>A row with more balances than have room becomes smaller, and stays so: in the midst of a fight it would only jump again.</summary>
    private sealed class Fitting : Component, ILateStep
    {
        private int most;

        void ILateStep.LateStep()
        {
            var shown = 0;
            for (var i = 0; i < Node.Children.Count; i++)
            {
                if (Node.Children[i].Get<BarCurrencyItem>() is { IsShowed: true })
                    shown++;
            }
            most = Math.Max(Math.Max(1, most), shown);
            var wanted = MathF.Min(1, Room / (most * (Width + Gap) - Gap));
            if (MathF.Abs(wanted - Node.LocalScale.X) > 0.001f)
                Node.LocalScale = new Vector3(float.Lerp(Node.LocalScale.X, wanted, MathF.Min(1, Clock.RealFrameSeconds * 12)));
        }
    }
}
