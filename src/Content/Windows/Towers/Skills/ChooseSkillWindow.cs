namespace Content;

/// <summary>All skills that one place of a tower can take. Pressing another one exchanges them, pressing the chosen one frees the place.</summary>
public sealed class ChooseSkillWindow : BaseWindow
{
    /// <summary>Seconds from one row to the next.</summary>
    private const float RowDelay = 0.08f;

    public static readonly Template<ChooseSkillWindow> Window =
        WindowTemplate.Of<ChooseSkillWindow>(WindowType.ChooseAbility, static () => new ChooseSkillWindow().Build());

    private readonly WindowFrame frame = new("Choose a skill", 1400);
    private readonly Column rows = new()
    {
        Gap = 26, Margins = new Margins(12, 12, 24, 24), Align = Spot.Top, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top },
    };
    private readonly Label hint = new("Find new skills in the shop’s tower packs.", Lettering.Body.At(36)) { Wraps = true, Rect = new Rect(Length.Full, 100) };

    private SkillUiElement? selected;
    private ChooseAbilityWindowInfo info = new();

    public List<SkillUiElement> CreatedElements { get; } = [];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not ChooseAbilityWindowInfo skills)
            return;
        info = skills;
        hint.Node.IsOn = info.skillsInfos.TrueForAll(static skill => skill.isLocked);
        foreach (var skill in info.skillsInfos.OrderBy(static skill => skill.isSelected ? 0 : skill.isLocked ? 2 : 1))
            AddRow(new SkillUiElement(skill));
    }

    private void AddRow(SkillUiElement row)
    {
        rows.Children.Add(row);
        row.Show(RowDelay * CreatedElements.Count);
        row.MainButton.OnClick += _ => Select(row);
        if (row.IsSelected)
            selected = row;
        CreatedElements.Add(row);
    }

    private void Select(SkillUiElement row)
    {
        var last = selected;
        last?.SetSelected(false);
        if (last is not null)
            info.onAbilityUnSelected?.Invoke(last.Key);
        selected = row == last ? null : row;
        selected?.SetSelected(true);
        if (selected is not null)
            info.onAbilitySelected?.Invoke(row.Key);
    }

    private PopUp Build()
    {
        rows.Children.Add(hint);
        frame.Components.Add(WideMenu.OverSheet(frame));
        frame.Children.Add(new Scroll
        {
            Rect = new Rect(Length.Full, Length.Full + 24) { At = Spot.Top }, Components = { new ClipArea() }, Children = { rows },
        });
        return new PopUp(this, frame) { ClosesAnywhere = true };
    }
}
