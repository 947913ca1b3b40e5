/*
 * Turns JSON text into objects of a wanted type in one pass. Read makes a reader for the text,
 * Value looks at the next sign and hands over to Members, Elements, Letters or Bare, and the first
 * two come back to Value for what lies within. Broken text throws, while a sound value that does
 * not suit the type comes back as misfit, which is compared by reference. Even such a value is
 * read to its end, because the position must stand behind it before the next one can be read.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Game;

/// <summary>
/// Reads JSON straight into records. Keys may lack their quotes, members that a record does not have are passed over,
/// and a value that its field cannot take leaves the field as it was.
/// </summary>
internal sealed partial class JsonReader(string text, bool isStrict)
{
    /// <summary>A value that does not fit the wanted type.</summary>
    private static readonly object misfit = new();

    /// <summary>No record of ours goes so deep, and the machine could not follow for ever.</summary>
    private const int Deepest = 100;

    private int at, depth;

    /// <param name="isStrict">An unknown member, a null or a value of another kind is a fault, too.</param>
    public static object? Read(string text, Type type, bool isStrict = false)
    {
        // Position and depth belong to one text, so a call has a reader of its own.
        var reader = new JsonReader(text, isStrict);
        var value = reader.Value(type);
        if (reader.Next() != '\0')
            throw reader.Fault("the text goes on after its end");
        return value != misfit && !(isStrict && value is null) ? value : throw reader.Fault($"this is no {type.Name}");
    }

    private object? Value(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        switch (Next())
        {
            case '{':
                return Members(type);
            case '[':
                return Elements(type);
            case '"':
                var letters = Letters();
                return type == typeof(string) || type == typeof(object) ? letters : type == typeof(char) && letters.Length == 1 ? letters[0] : misfit;
            default:
                return Bare(type);
        }
    }

    private object? Bare(Type type)
    {
        var word = Word();
        switch (word)
        {
            case "null":
                return type.IsValueType ? misfit : null;
            case "true" or "false":
                return type == typeof(bool) || type == typeof(object) ? word == "true" : misfit;
        }
        // A word that is neither null, true, false nor a number throws and ends the whole reading,
        // where a misfit costs one value.
        if (!double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            throw Fault($"\"{word}\" is no value");
        return Number(word, number, type);
    }

    private static object Number(string word, double number, Type type)
    {
        // Parsed from the word itself, as going by way of the double could round twice.
        if (type == typeof(float))
            return float.Parse(word, CultureInfo.InvariantCulture);
        if (type == typeof(double) || type == typeof(object))
            return number;
        if (type == typeof(decimal))
            return (decimal)number;
        // A fraction does not fit a whole number: 2.5 is a misfit for an int, while 2.0 goes on.
        if (!type.IsEnum && !type.IsPrimitive || type == typeof(bool) || type == typeof(char) || number != Math.Truncate(number))
            return misfit;
        try
        {
            // The word is tried first because a double is exact only up to 2^53: 9007199254740993
            // would lose its last digit. A word such as 1e3 is no long to the parser and takes the
            // double, 1000. What is too big, as 300 for a byte, overflows into misfit. An
            // enumeration also takes a number that none of its members has.
            var whole = long.TryParse(word, CultureInfo.InvariantCulture, out var exact) ? exact : checked((long)number);
            return type.IsEnum ? Enum.ToObject(type, whole) : Convert.ChangeType(whole, type, CultureInfo.InvariantCulture);
        }
        catch (OverflowException)
        {
            return misfit;
        }
    }

    private object Members(Type type)
    {
        if (type == typeof(DateTime))
            return Date();
        if (typeof(IDictionary).IsAssignableFrom(type))
            return Map(type);
        if (JsonForms.Of(type) is { } form)
            return JsonForms.Read(Members(form)) ?? misfit;
        if (type == typeof(string) || type.IsPrimitive || type.IsEnum || type == typeof(object) || typeof(IList).IsAssignableFrom(type))
        {
            // None of these types can take an object, yet its members are read to bring the
            // position behind it. The object of an unknown member is passed over here too.
            Walk('{', '}', () => Value(MemberAfterKey(typeof(object))));
            return misfit;
        }
        // Held as object, so that SetValue writes into the same box when the type is a struct.
        // Members that the text lacks keep what construction gave them.
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        var fields = JsonFields.Of(type);
        Walk('{', '}', () =>
        {
            var key = Key();
            var field = JsonFields.Find(fields, key);
            // Read before anything is decided, since an unknown member has to be passed as well.
            // Of two equal keys the later fitting one wins.
            var value = Value(field?.FieldType ?? typeof(object));
            if (field is not null && value != misfit && (value is not null || CanBeNull(field)))
                field.SetValue(record, value);
            else if (isStrict)
                throw Fault(field is null ? $"{type.Name} has no {key}" : $"the value of {key} is of another kind");
        });
        return record;
    }

    private object Date()
    {
        string? binary = null;
        Walk('{', '}', () =>
        {
            var key = Key();
            var value = Value(typeof(object));
            if (key == "iso")
                binary = value as string;
        });
        // A missing iso, or one that is no string, is null here, does not parse and ends as
        // misfit.
        return long.TryParse(binary, CultureInfo.InvariantCulture, out var bits) ? DateTime.FromBinary(bits) : misfit;
    }

    private IDictionary Map(Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        var kinds = type.GetGenericArguments();
        Walk('{', '}', () =>
        {
            var key = Key();
            // Keys arrive as text: for an int key "12" becomes 12, and a key that is no number
            // drops its entry.
            object? typedKey = kinds[0] == typeof(string) ? key
                : double.TryParse(key, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? Number(key, number, kinds[0]) : misfit;
            var value = Value(kinds[1]);
            if (typedKey != misfit && Fits(value))
                map[typedKey] = value;
        });
        return map;
    }

    private object Elements(Type type)
    {
        // Arrays and generic lists name their element. For another type the entries are read as
        // object, only to pass them, and the result is misfit.
        var element = type.IsArray ? type.GetElementType() : type.IsGenericType && typeof(IList).IsAssignableFrom(type) ? type.GetGenericArguments()[0] : null;
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element ?? typeof(object)))!;
        Walk('[', ']', () =>
        {
            var value = Value(element ?? typeof(object));
            // Later entries move up when one is dropped: [1,null,2] gives an int list of two.
            if (Fits(value))
                list.Add(value);
        });
        if (element is null)
            return misfit;
        if (!type.IsArray)
            return list;
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    /// <summary>
    /// Goes by the nullable annotation. A reference field without one counts as willing to take
    /// null.
    /// </summary>
    private static bool CanBeNull(FieldInfo field) => new NullabilityInfoContext().Create(field).WriteState != NullabilityState.NotNull;

    /// <summary>Nobody who goes through a list expects nothing in it.</summary>
    private bool Fits(object? value) =>
        value is not null && value != misfit || (isStrict ? throw Fault("an entry is empty or of another kind") : false);

    /// <summary>
    /// Stands inside the argument of Value, so the key is read before the value.
    /// </summary>
    private Type MemberAfterKey(Type type)
    {
        Key();
        return type;
    }
}
