/*
 * Maps things to cell numbers, and forgets them all when the atlas's generation differs from the
 * one last seen.
 */
namespace Engine;

/// <summary>Remembers in which cell of the <see cref="Atlas"/> a thing was painted.</summary>
internal sealed class AtlasIndex<T> where T : notnull
{
    private readonly Dictionary<T, int> cells = [];
    private int generation = -1;

    public bool Has(T thing, out int cell)
    {
        if (generation != Atlas.Generation)
            cells.Clear();
        generation = Atlas.Generation;
        return cells.TryGetValue(thing, out cell);
    }

    public int Take(T thing, int width, int height)
    {
        var cell = Atlas.Take(width, height);
        // Compared after taking, since a full atlas starts anew within that call and the older
        // numbers become void.
        if (generation != Atlas.Generation)
            cells.Clear();
        generation = Atlas.Generation;
        return cells[thing] = cell;
    }
}
