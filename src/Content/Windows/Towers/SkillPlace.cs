namespace Content;

/// <summary>A tower's place for a skill: empty, taken, or closed until the tower has reached a level.</summary>
internal sealed class SkillPlace : PushButton
{
    public const float Side = 156;

    private const string LevelKey = "skillbutton_reachlevel";

    private readonly Image icon = new() { Rect = new Rect(104, 104) };
    private readonly Image plus = new(Icons.Plus) { Rect = new Rect(70, 70) };
    private readonly Image padlock = new(Icons.Lock) { Rect = new Rect(58, 58) { At = Spot.Top, Y = -10 } };
    private readonly Label level = new("", Lettering.Tag.At(31)) { Wraps = true, Rect = new Rect(Length.Full - 14, 72) { At = Spot.Bottom, Y = 8 } };

    public SkillPlace() : base(Panels.Purple with { Radius = 40 })
    {
        Rect = new Rect(Side, Side);
        Children.Add(icon, plus, padlock, level);
    }

    /// <param name="skill">its icon; none for a free place</param>
    public void ShowOpen(IPicture? skill)
    {
        SetLocked(false);
        icon.Picture = skill;
        Show(isOpen: true);
    }

    public void ShowLocked(int neededLevel)
    {
        SetLocked(true);
        level.Text = PlexaController.GetLocalizedString(LevelKey, neededLevel);
        Show(isOpen: false);
    }

    private void Show(bool isOpen)
    {
        icon.IsOn = isOpen && icon.Picture is not null;
        plus.IsOn = isOpen && icon.Picture is null;
        padlock.IsOn = level.IsOn = !isOpen;
    }
}
