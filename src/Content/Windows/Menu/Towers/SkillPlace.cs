namespace Content;

/// <summary>A tower's place for a skill.</summary>
internal sealed class SkillPlace : Piece
{
    public const float Side = 156;

    public SkillPlace()
    {
        var icon = new Image { Rect = new Rect(104, 104) };
        var plus = new Image(Icons.Plus) { Rect = new Rect(70, 70), Components = { new Bobbing(4) } };
        var padlock = new Image(Icons.Lock) { Rect = new Rect(66, 66) { Y = 18 } };
        var level = new Label("", Lettering.Tag.At(25))
        {
            Rect = new Rect(Length.Full - 16, 40) { At = Spot.Bottom, Y = 10 },
        };
        Button = new SelectAbilityButton
        {
            iconImage = icon, lockedText = level, disabledOnSelectedObjects = { plus }, enabledOnLockObjects = { padlock, level },
        };
        var open = new Node("Open") { Rect = new Rect(), Children = { icon, plus } };
        Button.disableOnLockObjects.Add(open);
        Rect = new Rect(Side, Side);
        Children.Add(new PushButton(Panels.Purple with { Radius = 40 }) { Rect = new Rect(), Components = { Button }, Children = { open, padlock, level } });
    }

    public SelectAbilityButton Button { get; }
}
