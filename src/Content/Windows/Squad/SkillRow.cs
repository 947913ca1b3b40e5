namespace Content;

/// <summary>A skill in the colour of its rarity. A soldier who is not rare enough for it sees it grey, behind a lock.</summary>
internal sealed class SkillRow : Piece
{
    private const float Height = 92;

    public SkillRow()
    {
        var icon = new Image { Rect = new Rect(58, 58) };
        var border = new Image { Rect = new Rect(82, 82) { At = Spot.Left, X = 10 } };
        var text = new Label("", Lettering.Body.At(32))
        {
            Wraps = true, Align = Spot.Left, Rect = new Rect(Length.Full - 200, Length.Full - 12) { At = Spot.Left, X = 112 },
        };
        var locked = new Image(Icons.Lock) { Rect = new Rect(60, 60) { At = Spot.Right, X = -18 } };
        border.Children.Add(icon);
        Block = new AbilityInfoBlock { abilityDescription = text, lockedGroup = locked, abilityIcon = icon, abilityIconBorder = border };
        Rect = new Rect(Length.Full, Height);
        Components.Add(new Panel(Panels.Tray));
        Components.Add(Block);
        foreach (var part in (Node[])[border, text, locked])
            Children.Add(part);
    }

    public AbilityInfoBlock Block { get; }
}
