namespace Game;

public sealed class SpendCurrencyTaskState : CurrencyTaskState
{
    protected override int Count(int change) => -change;
}
