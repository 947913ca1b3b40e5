namespace Content;

/// <summary>One of the skills that a soldier gains as he becomes rarer, in the colour of its rarity; grey behind a lock until he has it.</summary>
internal sealed class SkillRow : Piece
{
    private const float Height = 92;

    private readonly Image icon = new() { Rect = new Rect(58, 58) }, border = new() { Rect = new Rect(82, 82) { At = Spot.Left, X = 10 } };
    private readonly Image padlock = new(Icons.Lock) { Rect = new Rect(60, 60) { At = Spot.Right, X = -18 } };

    private readonly Label text = new("", Lettering.Body.At(32))
    {
        Wraps = true, Align = Spot.Left, Rect = new Rect(Length.Full - 200, Length.Full - 12) { At = Spot.Left, X = 112 },
    };

    public SkillRow()
    {
        border.Children.Add(icon);
        Rect = new Rect(Length.Full, Height);
        Components.Add(new Panel(Panels.Tray));
        Children.Add(border, text, padlock);
    }

    public void Show(RarityType rarity, BaseSkillSettings skill, bool isLocked)
    {
        icon.Picture = skill.CommonAbilityData.icon;
        border.Picture = CommonObjectsData.GetCardRarityData(rarity).AbilityIconBackgroundBorder;
        text.Text = skill.DescriptionText;
        icon.Grey = border.Grey = isLocked ? 1 : 0;
        padlock.IsOn = isLocked;
    }
}
