namespace Game;

public static partial class SaveManager
{
    /// <summary>Points towards the next rank.</summary>
    public static int RankPoints
    {
        get => CustomPrefs.GetInt("RankPoints");
        set => CustomPrefs.SetInt("RankPoints", value);
    }

    public static int RankLevel
    {
        get => CustomPrefs.GetInt("RankLevel", 1);
        set => CustomPrefs.SetInt("RankLevel", value);
    }

    /// <summary>Made once: coins are counted all the time.</summary>
    private static readonly string?[] currencyKeys = new string?[1 + (int)Enum.GetValues<CurrencyType>()[^1]];

    public static string GetCurrencyKey(CurrencyType type) => currencyKeys[(int)type] ??= type.ToString() + "CurrencyCount";

    /// <summary>The first read of money and steel moves them from the keys that older versions used.</summary>
    public static int GetCurrency(CurrencyType type)
    {
        var key = GetCurrencyKey(type);
        if (type is not (CurrencyType.Money or CurrencyType.Steel) || CustomPrefs.HasKey(key))
            return CustomPrefs.GetInt(key);
        var oldKey = type.ToString();
        var amount = CustomPrefs.GetInt(oldKey);
        CustomPrefs.SetInt(key, amount);
        DeleteMovedKey(oldKey);
        return amount;
    }

    public static void SetCurrency(CurrencyType type, int value) => CustomPrefs.SetInt(GetCurrencyKey(type), value);

    /// <summary>While saving is off nothing has been moved, and the old key holds all there is.</summary>
    private static void DeleteMovedKey(string oldKey)
    {
        if (CustomPrefs.IsSavingEnabled)
            CustomPrefs.DeleteKey(oldKey);
    }
}
