namespace Game;

/// <summary>A record that is read from its text when it is first needed.</summary>
public sealed class JsonValue<T>
{
    public string json;
    public T currentValue = default!;
    public T defaultValue;
    public bool isJsonConverted;

    public JsonValue(string json, T defaultValue = default!, bool isConvertOnStart = true)
    {
        this.json = json;
        this.defaultValue = defaultValue;
        if (isConvertOnStart)
            Convert();
    }

    public T Value
    {
        get
        {
            if (!isJsonConverted)
                Convert();
            return currentValue;
        }
    }

    private void Convert()
    {
        currentValue = QanJson.GetFromJson(json, defaultValue);
        isJsonConverted = true;
    }
}
