/*
 * Shows an editor for each public field of the balance and applies the edits together. Editors
 * only fill edits; Save writes them into the live config, clears the caches, asks BalanceCheck for
 * faults, and then either reloads the active scene or puts back the copy it took first. Reset
 * returns to the copy in first, which is static and so outlives the page.
 */
using System.Globalization;
using System.Reflection;

namespace Content;

/// <summary>
/// Every value of the balance, to be changed while the game runs. Nothing of it is saved. What the game could not play with is refused, in a sentence.
/// </summary>
public sealed class ChangeConfigDataComponent : DebugTab
{
    /// <summary>As it was when this was first opened.</summary>
    private static PlexaGameConfig? first;

    private static readonly FieldInfo[] fields = [.. typeof(PlexaGameConfig).GetFields().OrderBy(static field => field.Name, StringComparer.Ordinal)];

    /// <summary>Tells what was refused or written.</summary>
    private readonly Label answer = Sheet.Words();

    /// <summary>
    /// The last text for each field that was touched; the others are absent and are not set by
    /// Save.
    /// </summary>
    private readonly Dictionary<FieldInfo, string> edits = [];

    static ChangeConfigDataComponent() => App.AtReset(static () => first = null);

    public ChangeConfigDataComponent()
    {
        // A copy, because Save writes into the Config object itself; taken once, before this page
        // can change anything.
        first ??= PlexaDefaultConfig.Config.Copy();
        var keys = Sheet.Line(
            Sheet.Key("Play with these", Save), Sheet.Key("As they were", Reset), Sheet.Key("Write balance.csv", () => answer.Text = Export()));
        Add(keys, answer);
        foreach (var field in fields)
            Add(Sheet.Line(Sheet.Caption(field.Name), EditorOf(field)));
    }

    /// <summary>
    /// Null means refused. For an int "-5" passes and "5.0" does not; for a float "1.5" passes, but
    /// "1,5", NaN and infinity do not, whatever the machine's language.
    /// </summary>
    private static object? Parse(string text, Type type)
    {
        if (type == typeof(string))
            return text;
        if (type == typeof(int))
            return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;
    }

    /// <summary>What is played with now, to be changed in a program for tables: the next start reads it.</summary>
    private static string Export()
    {
        var path = PlexaApp.ChangedBalance;
        try
        {
            PlexaDefaultConfigImporter.ExportCsv(File.Exists(path) ? path : "", path, isDefaultConfig: false);
            return $"Written to {path}";
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return error.Message;
        }
    }

    private static void Reset()
    {
        PlexaDefaultConfig.Config.Become(first!);
        Reload();
    }

    private static void Reload() => Scenes.Load(Scenes.Active.Name);

    private Node EditorOf(FieldInfo field)
    {
        // Written in the invariant culture because Parse reads it so; a decimal comma would be
        // refused.
        var value = string.Create(CultureInfo.InvariantCulture, $"{field.GetValue(PlexaDefaultConfig.Config)}");
        if (field.IsDefined(typeof(PlexaBoolAttribute)))
        {
            var toggle = new Toggle("", value == "1");
            toggle.Changed += isOn => edits[field] = isOn ? "1" : "0";
            return toggle;
        }
        var text = new TextField { Text = value };
        text.Changed += written => edits[field] = written;
        return text;
    }

    private void Save()
    {
        var before = PlexaDefaultConfig.Config.Copy();
        // Fields are set one by one, so a bad third edit finds two already written; Refuse takes
        // them back with the copy.
        foreach (var (field, text) in edits)
        {
            if (Parse(text, field.FieldType) is { } value)
            {
                field.SetValue(PlexaDefaultConfig.Config, value);
                continue;
            }
            Refuse(before, $"{field.Name} takes {(field.FieldType == typeof(int) ? "a whole number" : "a number")}, not \"{text}\".");
            return;
        }
        // Emptied before the check, so that it does not judge by what was kept from the old
        // balance.
        Caches.Clear();
        if (BalanceCheck.FindFaults().FirstOrDefault() is { } fault)
            Refuse(before, fault);
        else
            Reload();
    }

    private void Refuse(PlexaGameConfig before, string reason)
    {
        PlexaDefaultConfig.Config.Become(before);
        answer.Text = reason;
    }
}
