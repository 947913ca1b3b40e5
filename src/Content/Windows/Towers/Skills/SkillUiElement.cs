using System.Globalization;

namespace Content;

/// <summary>A skill in the list: what it does, what it adds to the tower's power, and how many copies are free.</summary>
public sealed class SkillUiElement : Component
{
    private const string PowerPattern = "CP <color=#{0}>+{1}</color>", CountPattern = "x{0}";

    public event Action<SkillUiElement>? OnClicked;

    public required Image icon;
    public required CustomButton mainButton;

    /// <summary>Of the added power.</summary>
    public Colour cpColorText = 0x3E9E22;
    public List<BaseAnimation> showAnimation = [];
    public required Label nameText, descriptionText, cpText;

    /// <summary>Grey when the skill cannot be used.</summary>
    public List<Image> grayScaledImagesOnLocked = [];
    public Dictionary<Painted, float> alphaByGraphicOnLocked = [];
    public Colour grayScaleMaterial = 0x9A9088;
    public List<Node> disabledObjectsOnLocked = [], enabledObjectsOnLocked = [], disabledObjectsOnSelected = [], enabledObjectsOnSelected = [];

    /// <summary>Says how many copies are free, if there are several.</summary>
    public required Node countObject;
    public required Label countText;

    private int skillsCount;

    public string Key { get; private set; } = "";
    public bool IsLocked { get; private set; }
    public bool IsSelected { get; private set; }
    public CustomButton MainButton => mainButton;

    public void Initialize(BaseSkillSettings skillSettings, int addedCp, string key, int count)
    {
        Key = key;
        skillsCount = count;
        icon.Picture = skillSettings.CommonAbilityData.Icon;
        nameText.Text = skillSettings.CommonAbilityData.Name;
        descriptionText.Text = skillSettings.DescriptionText;
        cpText.Text = string.Format(CultureInfo.InvariantCulture, PowerPattern, cpColorText.ToHex()[1..], addedCp);
        countText.Text = string.Format(CultureInfo.InvariantCulture, CountPattern, count);
        SetSelected(false);
    }

    public void Show(float delay) =>
        Tweens.Delay(delay, this, static element => element.showAnimation.Show()).SetClock(TweenClock.Real).LinkTo(Node);

    public void SetSelected(bool isSelected)
    {
        IsSelected = isSelected;
        Switch(enabledObjectsOnSelected, isSelected);
        Switch(disabledObjectsOnSelected, !isSelected);
        countObject.IsOn = !isSelected && !IsLocked && skillsCount > 1;
    }

    public void SetLocked()
    {
        IsLocked = true;
        foreach (var image in grayScaledImagesOnLocked)
            image.Colour = grayScaleMaterial;
        Switch(enabledObjectsOnLocked, true);
        Switch(disabledObjectsOnLocked, false);
        foreach (var (graphic, alpha) in alphaByGraphicOnLocked)
            graphic.Colour = graphic.Colour.Fade(alpha);
        countObject.IsOn = false;
        mainButton.Lock();
    }

    protected override void Wake() => mainButton.Button.Clicked += _ => OnClicked?.Invoke(this);

    private static void Switch(List<Node> parts, bool isOn)
    {
        foreach (var part in parts)
            part.IsOn = isOn;
    }
}
