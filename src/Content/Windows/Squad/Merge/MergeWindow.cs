namespace Content;

/// <summary>Three equal soldiers make one of the next rarity.</summary>
public sealed class MergeWindow : BaseWindow
{
    public required BaseAnimation mergeHintAnimation;
    public required CustomButton closeButton, mergeButton;
    public required Label mergeHintText;
    public required MergeCardsPanel mergeCardsPanel;

    public event Action? OnCloseClicked;
    public event Action? OnMergeClicked;

    public MergeCardsPanel MergeCardsPanel => mergeCardsPanel;

    public void Initialize() => mergeCardsPanel.Initialize();

    public void ShowMergeButton()
    {
        mergeButton.Show();
        mergeHintAnimation.Hide();
    }

    public void HideMergeButton()
    {
        mergeButton.Hide();
        mergeHintAnimation.Show();
    }

    public void SetMergeHintText(string text) => mergeHintText.Text = text;

    protected override void Wake()
    {
        closeButton.OnClick += _ => OnCloseClicked?.Invoke();
        mergeButton.OnClick += _ =>
        {
            OnMergeClicked?.Invoke();
            mergeCardsPanel.SortCards();
        };
    }
}
