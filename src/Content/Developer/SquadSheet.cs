/*
 * Ties plain controls to the squad's components in two templates: one for a row of three lists and
 * a key, one for the sheet that holds such rows. The popup receives the row as a template, so that
 * it can make one for each soldier.
 */
namespace Content;

/// <summary>The squad, soldier by soldier.</summary>
internal static class SquadSheet
{
    private static readonly Template<SquadSoldierUiInfo> row = new("Developer/SoldierRow", static () =>
    {
        var type = new Choice();
        var level = new Choice();
        var rarity = new Choice();
        var remove = Sheet.Key("Remove");
        var line = Sheet.Line(type, level, rarity, remove);
        line.Components.Add(new SquadSoldierUiInfo
        {
            chooseTypeDropdown = type, chooseLevelDropdown = level, chooseRarityDropdown = rarity, removeDropDownButton = remove,
        });
        return line;
    });

    public static readonly Template<ChangeSquadDebugPopup> Template = new("Developer/Squad", static () =>
    {
        var sheet = new Sheet("Squad", 1100);
        var add = Sheet.Key("Add one");
        var apply = Sheet.Key("Apply");
        // A column of its own keeps rows that are added later above the line with the keys.
        var rows = new Column { Gap = 12, Rect = new Rect(Length.Full, Length.Fit) };
        sheet.Children.Add(rows);
        sheet.Children.Add(Sheet.Line(add, apply));
        sheet.Components.Add(new ChangeSquadDebugPopup
        {
            squadSoldierUiInfoPrefab = row, addButton = add, closeButton = sheet.Close, applyButton = apply, parentForInfo = rows,
            charactersInfo = SquadTemplate.Characters,
        });
        return sheet;
    });
}
