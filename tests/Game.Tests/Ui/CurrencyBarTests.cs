namespace Game.Tests;

public class CurrencyBarTests : UiTest
{
    [Fact]
    public void AFewCoinsBounceOnceAndManyTenTimes()
    {
        var bar = Balances.Open();
        bar.CreateCurrency(CurrencyType.Money);
        Assert.Equal(1, BouncesAfter(() => CurrencyManager.AddCurrency(CurrencyType.Money, 9, AddingType.Ui, null)));
        Assert.Equal(10, BouncesAfter(() => CurrencyManager.AddCurrency(CurrencyType.Money, 10, AddingType.Ui, null)));
        Assert.Equal(1, BouncesAfter(() => CurrencyManager.RemoveCurrency(CurrencyType.Money, 19, AddingType.Ui, null)));
        Assert.Equal(0, bar.GetCurrencyUiValue(CurrencyType.Money));
    }

    [Fact]
    public void ABalanceStaysAsLongAsAnybodyNeedsIt()
    {
        var bar = Balances.Open(CurrencyType.RewardTicket);
        bar.ShowValueBar(CurrencyType.RewardTicket, this);
        bar.ShowValueBar(CurrencyType.RewardTicket, bar);
        bar.SetValue(CurrencyType.RewardTicket, 5, isInstant: false);
        Pass(4);
        bar.HideValueBar(CurrencyType.RewardTicket, this);
        Assert.True(bar.IsValueShowed(CurrencyType.RewardTicket));
        bar.HideValueBar(CurrencyType.RewardTicket, bar, isNeedDestroy: true);
        Assert.False(bar.IsValueShowed(CurrencyType.RewardTicket));
        Pass(0.3f);
        Assert.False(bar.ContainsItem(CurrencyType.RewardTicket));
    }

    [Fact]
    public void ABalanceOfLittleUseHidesItselfThreeSecondsAfterItsLastChange()
    {
        var bar = Balances.Open(CurrencyType.Gold);
        bar.CreateCurrency(CurrencyType.Gold);
        for (var i = 0; i < 3; i++)
        {
            Pass(2);
            bar.SetValue(CurrencyType.Gold, i, isInstant: true);
            Assert.True(bar.IsValueShowed(CurrencyType.Gold));
        }
        Pass(3.1f);
        Assert.False(bar.IsValueShowed(CurrencyType.Gold));
        bar.SetValue(CurrencyType.Gold, 7, isInstant: true);
        Assert.True(bar.IsValueShowed(CurrencyType.Gold));
    }

    [Fact]
    public void HiddenBalancesLeaveNoHoleInTheRow()
    {
        var bar = Balances.Open(CurrencyType.Gold);
        bar.CreateCurrencies([CurrencyType.Money, CurrencyType.Gold, CurrencyType.Steel]);
        Pass(3.5f);
        Assert.Equal([CurrencyType.Money, CurrencyType.Steel, CurrencyType.Gold], Order());
        bar.CreateCurrency(CurrencyType.RewardTicket);
        Assert.Equal([CurrencyType.Money, CurrencyType.Steel, CurrencyType.RewardTicket, CurrencyType.Gold], Order());
        bar.CreateCurrency(CurrencyType.Gold);
        Assert.Equal(CurrencyType.Gold, Order()[^1]);

        CurrencyType[] Order() => [.. bar.CurrentSorting!.Node.Children.Select(child => child.Need<BarCurrencyItem>().ResourceType)];
    }

    [Fact]
    public void AFullRowTakesNoMore()
    {
        var bar = Balances.Open();
        bar.maxCurrencyItems = 2;
        bar.CreateCurrencies([CurrencyType.Money, CurrencyType.Steel]);
        bar.ShowValueBar(CurrencyType.Gold, this);
        CurrencyManager.AddCurrency(CurrencyType.Gold, 30, AddingType.PrefsAndUi, null);
        Assert.Equal((false, 30), (bar.ContainsItem(CurrencyType.Gold), CurrencyManager.GetCurrency(CurrencyType.Gold, AddingType.Ui)));
    }

    /// <summary>How often the icon began to grow.</summary>
    private static int BouncesAfter(Action change)
    {
        var icon = Scenes.Find<BarCurrencyItem>()!.transformToScale;
        var bounces = 0;
        var last = icon.LocalScale.X;
        var wasGrowing = false;
        change();
        for (var i = 0; i < 300; i++)
        {
            App.Frame(0.005f);
            var isGrowing = icon.LocalScale.X > last;
            if (isGrowing && !wasGrowing)
                bounces++;
            last = icon.LocalScale.X;
            wasGrowing = isGrowing;
        }
        return bounces;
    }
}
