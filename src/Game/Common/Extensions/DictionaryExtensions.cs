namespace Game;

public static class DictionaryExtensions
{
    /// <summary>Random entries. With repeats the result may hold fewer, since a key stands in it only once.</summary>
    public static Dictionary<TKey, TValue> RandomValues<TKey, TValue>(this Dictionary<TKey, TValue> map, int count, bool isRepeatAvailable = false)
        where TKey : notnull => new(map.ToList().RandomValues(count, isRepeatAvailable).DistinctBy(entry => entry.Key));
}
