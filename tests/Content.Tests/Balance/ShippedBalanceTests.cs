namespace Content.Tests;

public class ShippedBalanceTests
{
    public ShippedBalanceTests()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
    }

    [Fact]
    public void NothingOfItFailsInTheMiddleOfAGame() => Assert.Empty(BalanceCheck.FindFaults());
}
