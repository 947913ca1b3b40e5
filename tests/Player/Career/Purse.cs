namespace Player;

/// <summary>What he is willing to spend.</summary>
internal sealed class Purse(float keeps)
{
    private readonly int reserve = (int)(SaveManager.GetCurrency(CurrencyType.Money) * keeps);

    public int Money => SaveManager.GetCurrency(CurrencyType.Money) - reserve;

    /// <summary>Somebody could become better if there were more money: it is saved for him.</summary>
    public bool IsSavedFor { get; set; }

    /// <summary>The squad's field has a place for sale, and gold buys nothing else.</summary>
    public bool IsPlaceForSale { get; set; }
}
