using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Game;

public static class ListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this List<T>? list) => list is null || list.Count == 0;

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this T[]? array) => array is null || array.Length == 0;

    /// <summary>This very object: for lists that are asked thousands of times a second. Contains would ask each element whether it equals.</summary>
    public static bool Holds<T>(this List<T> list, T thing) where T : class
    {
        foreach (var element in CollectionsMarshal.AsSpan(list))
        {
            if (ReferenceEquals(element, thing))
                return true;
        }
        return false;
    }

    /// <summary>The first that matches. What it is asked for is handed to it, so a search that is made in each frame allocates no closure.</summary>
    public static T? Find<T, TWanted>(this List<T> list, TWanted wanted, Func<T, TWanted, bool> matches) where T : class
    {
        foreach (var thing in list)
        {
            if (matches(thing, wanted))
                return thing;
        }
        return null;
    }

    public static bool Contains<T>(this List<T> list, Predicate<T> predicate) => list.Find(predicate) is not null;

    /// <summary>Nothing from an empty list.</summary>
    public static T? RandomValue<T>(this List<T> list, bool isNeedRemoveValue = false)
    {
        if (list.Count == 0)
            return default;
        var value = list[Dice.Game.Between(0, list.Count)];
        if (isNeedRemoveValue)
            list.Remove(value);
        return value;
    }

    public static List<T> RandomValues<T>(this List<T> list, int count, bool isRepeatAvailable = false)
    {
        var pool = new List<T>(list);
        var result = new List<T>();
        for (; count > 0 && pool.Count > 0; count--)
            result.Add(pool.RandomValue(isNeedRemoveValue: !isRepeatAvailable)!);
        return result;
    }

    /// <summary>A new list in random order.</summary>
    public static List<T> MixValues<T>(this List<T> list) => list.RandomValues(list.Count);

    public static void Shuffle<T>(this IList<T> list) => Dice.Game.Shuffle(list);

    /// <summary>Removes the first element that equals the last one.</summary>
    public static void RemoveLast<T>(this List<T> list) => list.Remove(list[^1]);

    /// <summary>Removes each of these once; tells which ones were there.</summary>
    public static List<T> RemoveSequence<T>(this List<T> list, IEnumerable<T> excluded) => excluded.Where(list.Remove).ToList();

    public static void AddRange<T>(this ICollection<T> target, IEnumerable<T> source)
    {
        foreach (var element in source)
            target.Add(element);
    }

    public static void DestroyAllFromScene<T>(this List<T> list) where T : Component
    {
        for (var i = list.Count - 1; i >= 0; i--)
            list[i].DestroyGameObject();
        list.Clear();
    }

    /// <summary>The whole numbers of a text; others are left out and told by the flag.</summary>
    public static List<int> TryGetNumbersByString(string text, char separator, out bool isAllSuccess)
    {
        var numbers = new List<int>();
        isAllSuccess = true;
        foreach (var piece in text.Split(separator))
        {
            if (int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number))
                numbers.Add(number);
            else
                isAllSuccess = false;
        }
        return numbers;
    }
}
