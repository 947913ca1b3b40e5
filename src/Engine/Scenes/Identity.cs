using System.Runtime.InteropServices;

namespace Engine;

internal static class Identity
{
    /// <summary>Of this very thing, or −1. A list's own search asks each element whether it equals, and has to fetch it from memory for that.</summary>
    public static int LastPlaceOf<T>(this List<T> list, T thing) where T : class
    {
        var all = CollectionsMarshal.AsSpan(list);
        var place = all.Length - 1;
        while (place >= 0 && !ReferenceEquals(all[place], thing))
            place--;
        return place;
    }
}
