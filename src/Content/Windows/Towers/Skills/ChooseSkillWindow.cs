namespace Content;

/// <summary>All skills that one place of a tower can take. Pressing another one exchanges them, pressing the chosen one frees the place.</summary>
public sealed class ChooseSkillWindow : BaseWindow
{
    public required ITemplate<SkillUiElement> skillUiElementPrefab;

    /// <summary>Seconds from one row to the next.</summary>
    public float delayBetweenAbilityShowing = 0.3f;
    public required CustomButton closeButton;
    public required Node abilityElementsParent;

    private List<SkillUiElement> createdElements = [];
    private SkillUiElement? selectedSkillUiElement;
    private Action<string>? onSkillSelected, onSkillUnSelected;

    public List<SkillUiElement> CreatedElements => createdElements;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not ChooseAbilityWindowInfo info)
            return;
        onSkillSelected = info.onAbilitySelected;
        onSkillUnSelected = info.onAbilityUnSelected;
        createdElements = [];
        foreach (var skill in info.skillsInfos.OrderBy(static skill => skill.isSelected ? 0 : skill.isLocked ? 2 : 1))
            createdElements.Add(CreateElement(skill));
    }

    protected override void Wake() => closeButton.Button.Clicked += _ => Hide();

    private SkillUiElement CreateElement(SkillUiInfo skill)
    {
        var element = skillUiElementPrefab.Create(abilityElementsParent);
        element.Initialize(skill.abilitySettings, skill.addedCombatPower, skill.abilityKey, skill.count);
        element.Show(delayBetweenAbilityShowing * createdElements.Count);
        element.OnClicked += clicked => Select(clicked, isFromInitialize: false);
        if (skill.isLocked)
            element.SetLocked();
        if (skill.isSelected)
            Select(element, isFromInitialize: true);
        return element;
    }

    private void Select(SkillUiElement element, bool isFromInitialize)
    {
        var last = selectedSkillUiElement;
        if (last is not null)
        {
            last.SetSelected(false);
            if (!isFromInitialize)
                onSkillUnSelected?.Invoke(last.Key);
        }
        selectedSkillUiElement = element == last ? null : element;
        if (selectedSkillUiElement is null)
            return;
        element.SetSelected(true);
        if (!isFromInitialize)
            onSkillSelected?.Invoke(element.Key);
    }
}
