/*
 * Turns a value into JSON text by its runtime type. Write starts a writer with an empty buffer,
 * and Add appends plain values itself or hands maps, lists and records to methods that call Add
 * again for what they hold. Member names come from JsonFields and special types pass through
 * JsonForms, both of which JsonReader uses as well, so reader and writer must be changed together.
 * Nesting is followed without a limit, so a value must not contain itself.
 */
using System.Collections;
using System.Globalization;
using System.Text;

namespace Game;

/// <summary>
/// Compact JSON in the form that saves and remote records have: enumerations as numbers, number keys without quotes,
/// dates as a record with their binary form, null members left out.
/// </summary>
internal sealed class JsonWriter
{
    private readonly StringBuilder text = new();

    public static string Write(object? value)
    {
        var writer = new JsonWriter();
        writer.Add(value);
        return writer.text.ToString();
    }

    private void Add(object? value)
    {
        switch (value)
        {
            case null:
                text.Append("null");
                break;
            case string or char:
                AddText(value.ToString()!);
                break;
            case bool truth:
                text.Append(truth ? "true" : "false");
                break;
            case Enum:
                text.Append(Convert.ToInt64(value, CultureInfo.InvariantCulture));
                break;
            case float number:
                // Seven digits do when they read back as the same float, as "0.1" does. A third
                // does not, and gets the nine of "0.333333343".
                AddNumber(number, number.ToString("G7", CultureInfo.InvariantCulture), number.ToString("G9", CultureInfo.InvariantCulture),
                    static (short7, exact) => float.Parse(short7, CultureInfo.InvariantCulture) == (float)exact);
                break;
            // ulong and decimal go by way of double too, so digits beyond its precision are
            // rounded.
            case double or decimal or ulong:
                var wide = Convert.ToDouble(value, CultureInfo.InvariantCulture);
                AddNumber(wide, wide.ToString("G15", CultureInfo.InvariantCulture), wide.ToString("G17", CultureInfo.InvariantCulture),
                    static (short15, exact) => double.Parse(short15, CultureInfo.InvariantCulture) == exact);
                break;
            case sbyte or byte or short or ushort or int or uint or long:
                text.Append(Convert.ToInt64(value, CultureInfo.InvariantCulture));
                break;
            case DateTime date:
                // JsonReader takes the date from iso alone and passes over the other member.
                text.Append("{\"__type\":\"DateTime\",\"iso\":\"").Append(date.ToBinaryString()).Append("\"}");
                break;
            case IDictionary map:
                AddMap(map);
                break;
            case IList list:
                AddList(list);
                break;
            default:
                // A ListRecord ends here, as it implements IList<T> but not IList, and so is
                // written as an object.
                AddRecord(JsonForms.Write(value));
                break;
        }
    }

    private void AddNumber(double value, string brief, string full, Func<string, double, bool> readsBack)
    {
        // JSON has no form for NaN and the infinities, so they are caught before the digits are
        // chosen.
        if (!double.IsFinite(value))
        {
            Log.Error($"{value} is no number that can be stored: 0 is written instead.");
            text.Append('0');
            return;
        }
        text.Append(readsBack(brief, value) ? brief : full);
    }

    private void AddText(string value)
    {
        text.Append('"');
        foreach (var letter in value)
        {
            switch (letter)
            {
                case '"': text.Append("\\\""); break;
                case '\\': text.Append("\\\\"); break;
                case '\n': text.Append("\\n"); break;
                case '\r': text.Append("\\r"); break;
                case '\t': text.Append("\\t"); break;
                case < ' ': text.Append("\\u").Append(((int)letter).ToString("x4", CultureInfo.InvariantCulture)); break;
                default: text.Append(letter); break;
            }
        }
        text.Append('"');
    }

    private void AddMap(IDictionary map)
    {
        text.Append('{');
        var separator = "";
        foreach (DictionaryEntry entry in map)
        {
            text.Append(separator);
            // Number and enumeration keys come out bare, as in {3:"a"}, and the reader turns them
            // back by the key type of its map.
            Add(entry.Key);
            text.Append(':');
            Add(entry.Value);
            separator = ",";
        }
        text.Append('}');
    }

    private void AddList(IList list)
    {
        text.Append('[');
        var separator = "";
        foreach (var element in list)
        {
            text.Append(separator);
            Add(element);
            separator = ",";
        }
        text.Append(']');
    }

    private void AddRecord(object record)
    {
        text.Append('{');
        var separator = "";
        foreach (var (name, field) in JsonFields.Of(record.GetType()))
        {
            // On reading, a member left out keeps what construction gave it. A null in a map or
            // list is written, but the reader drops that entry.
            if (field.GetValue(record) is not { } value)
                continue;
            text.Append(separator);
            AddText(name);
            text.Append(':');
            Add(value);
            // Set only after a member is written, so nulls at the start leave no stray comma.
            separator = ",";
        }
        text.Append('}');
    }
}
