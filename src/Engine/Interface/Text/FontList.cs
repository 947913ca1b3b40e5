using System.Collections.ObjectModel;

namespace Engine;

/// <summary>Fonts in the order in which they are asked. All texts see a change at once.</summary>
public sealed class FontList : Collection<Font>
{
    protected override void InsertItem(int index, Font item)
    {
        base.InsertItem(index, item);
        Fonts.Refresh();
    }

    protected override void SetItem(int index, Font item)
    {
        base.SetItem(index, item);
        Fonts.Refresh();
    }

    protected override void RemoveItem(int index)
    {
        base.RemoveItem(index);
        Fonts.Refresh();
    }

    protected override void ClearItems()
    {
        base.ClearItems();
        Fonts.Refresh();
    }
}
