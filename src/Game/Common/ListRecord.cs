using System.Collections;

namespace Game;

/// <summary>A record that is a list to the code and an object with one member in JSON.</summary>
public abstract class ListRecord<T> : IList<T>
{
    /// <summary>The member that holds the entries.</summary>
    protected abstract List<T> Entries { get; }

    public int Count => Entries.Count;
    public bool IsReadOnly => false;

    public T this[int index]
    {
        get => Entries[index];
        set => Entries[index] = value;
    }

    public void Add(T entry) => Entries.Add(entry);
    public void Insert(int index, T entry) => Entries.Insert(index, entry);
    public bool Remove(T entry) => Entries.Remove(entry);
    public void RemoveAt(int index) => Entries.RemoveAt(index);
    public void Clear() => Entries.Clear();
    public bool Contains(T entry) => Entries.Contains(entry);
    public int IndexOf(T entry) => Entries.IndexOf(entry);
    public void CopyTo(T[] array, int index) => Entries.CopyTo(array, index);

    public IEnumerator<T> GetEnumerator() => Entries.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
