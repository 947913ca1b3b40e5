namespace Content;

/// <summary>A hint, and the way to where it can be followed.</summary>
public sealed class LoseWindowHintItem : Component
{
    public required Image icon;
    public required Label description;
    public required CustomButton goButton;
    public required BaseAnimation showHideAnimation;

    private LoseWindowHintType type;

    public event Action<LoseWindowHintType>? OnClick;

    public void Initialize(LoseWindowHintType hintType)
    {
        type = hintType;
        var data = CommonObjectsData.GetLoseWindowHintData(hintType);
        icon.Picture = data.Icon;
        description.Text = data.Description;
    }

    public void Show() => showHideAnimation.Show();

    public void Hide() => showHideAnimation.Hide();

    protected override void Wake() => goButton.OnClick += _ => OnClick?.Invoke(type);
}
