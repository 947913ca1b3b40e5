using System.Globalization;
using CsvHelper;

namespace Game;

public static partial class PlexaDefaultConfigImporter
{
    private static readonly string[] writtenColumns = ["min", "max", "comment", "project_id", "version_id", "col_name", "col_value", "col_type"];

    /// <summary>Writes what the game ships with.</summary>
    /// <param name="oldFilePath">A table, in the layout that is read, from which comments and limits are taken over. May be empty.</param>
    public static void ExportCsv(string oldFilePath, string savePath)
    {
        var old = oldFilePath.IsNullOrEmpty() ? [] : ParseScv(oldFilePath);
        if (savePath.IsNullOrEmpty())
            return;
        using var table = new CsvWriter(new StreamWriter(savePath), format);
        WriteRow(table, writtenColumns);
        foreach (var field in typeof(PlexaGameConfig).GetFields().OrderBy(field => field.Name, StringComparer.Ordinal))
        {
            var value = Convert.ToString(field.GetValue(PlexaDefaultConfig.DefaultConfig), CultureInfo.InvariantCulture) ?? "";
            var notes = old.GetValueOrDefault(field.Name) ?? new ConfigData("", "", "0", "0", "");
            WriteRow(table, [notes.minValue, notes.maxValue, notes.comment, "0", "0", field.Name, value, TypeOf(field.FieldType, value)]);
        }
    }

    /// <summary>The publisher's desk calls a record TEXT and a list JSON.</summary>
    private static string TypeOf(Type type, string value) =>
        type == typeof(int) ? WholeNumber : type == typeof(float) ? Number : value.Length > 1 && value[..2].Contains('{') ? PlainText : Record;

    private static void WriteRow(CsvWriter table, string[] cells)
    {
        foreach (var cell in cells)
            table.WriteField(cell);
        table.NextRecord();
    }
}
