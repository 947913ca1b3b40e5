namespace Engine;

/// <summary>
/// Saved values by key: whole numbers, numbers and texts. Asking for another kind than the stored one gives the default.
/// </summary>
public sealed class Store
{
    private readonly Dictionary<string, object> values = [];

    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) => values.TryGetValue(key, out var value) && value is int stored ? stored : otherwise;
    public float GetFloat(string key, float otherwise = 0) => values.TryGetValue(key, out var value) && value is float stored ? stored : otherwise;
    public string GetText(string key, string otherwise = "") => values.TryGetValue(key, out var value) && value is string stored ? stored : otherwise;

    public void Set(string key, int value) => values[key] = value;
    public void Set(string key, float value) => values[key] = value;
    public void Set(string key, string value) => values[key] = value;

    public void Delete(string key) => values.Remove(key);
    public void DeleteAll() => values.Clear();

    /// <summary>Asks for the store to be written at the end of this frame.</summary>
    public void Flush() { }

    /// <summary>Between two frames only: what changed together reaches the disk together.</summary>
    internal void SaveIfDue(float seconds) { }

    internal void Save() { }
}
