namespace Engine;

/// <summary>
/// Saved values by key: whole numbers, numbers and texts. Asking for another kind than the stored one gives the default.
/// </summary>
public sealed class Store
{
    /// <summary>Nothing that the player did is older on the disk.</summary>
    private const float LongestDelay = 2;

    private readonly Dictionary<string, object> values;
    private readonly StoreFile? file;
    private Task writing = Task.CompletedTask;
    private float changedFor;
    private bool isChanged;

    /// <summary>Lives in memory only.</summary>
    public Store() => values = [];

    /// <summary>Lives in this folder, which is made if need be.</summary>
    public Store(string folder)
    {
        file = new StoreFile(folder);
        values = file.Read();
    }

    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) => values.TryGetValue(key, out var value) && value is int stored ? stored : otherwise;
    public float GetFloat(string key, float otherwise = 0) => values.TryGetValue(key, out var value) && value is float stored ? stored : otherwise;
    public string GetText(string key, string otherwise = "") => values.TryGetValue(key, out var value) && value is string stored ? stored : otherwise;

    public void Set(string key, int value) => Put(key, value);
    public void Set(string key, float value) => Put(key, value);
    public void Set(string key, string value) => Put(key, value);

    public void Delete(string key) => isChanged |= values.Remove(key);

    public void DeleteAll()
    {
        values.Clear();
        isChanged = true;
    }

    /// <summary>Asks for the store to be written at the end of this frame.</summary>
    public void Flush() => changedFor = LongestDelay;

    /// <summary>Between two frames only: what changed together reaches the disk together.</summary>
    internal void SaveIfDue(float seconds)
    {
        if (!isChanged)
            return;
        changedFor += seconds;
        if (changedFor >= LongestDelay)
            BeginSave();
    }

    /// <summary>All is on the disk when this returns.</summary>
    internal void Save()
    {
        if (isChanged)
            BeginSave();
        writing.Wait();
    }

    /// <summary>Disks are slow, so another thread writes what the values are now.</summary>
    private void BeginSave()
    {
        (isChanged, changedFor) = (false, 0);
        if (file is null)
            return;
        var text = StoreText.Write(values);
        writing = writing.ContinueWith(_ => file.Write(text), TaskScheduler.Default);
    }

    private void Put(string key, object value)
    {
        if (values.TryGetValue(key, out var known) && known.Equals(value))
            return;
        values[key] = value;
        isChanged = true;
    }
}
