namespace Game;

public sealed class GainCurrencyTaskState : CurrencyTaskState
{
    protected override int Count(int change) => change;
}
