namespace Content;

/// <summary>Three equal soldiers make one of the next rarity.</summary>
public sealed class MergeWindow : BaseWindow
{
    private const float BelowSlots = -MergeCardsPanel.SlotHeight * 2;

    public static readonly Template<MergeWindow> Window = WindowTemplate.Of<MergeWindow>(WindowType.MergeWindow, static () => new MergeWindow().Build());

    private readonly WindowFrame frame = new("Merge", 1580, Panels.Purple);
    private readonly Label hint = new("", Lettering.Strong.At(40)) { Wraps = true, Rect = new Rect() };
    private readonly BaseAnimation hintAppears = Appearing.Fade();

    public event Action? OnCloseClicked;
    public event Action? OnMergeClicked;

    public MergeCardsPanel MergeCardsPanel { get; } = new();
    public CustomButton CloseButton => frame.Close!;

    public CustomButton MergeButton { get; } = new TextButton("Merge", size: 62)
    {
        Sound = CardSounds.Merge, Rect = new Rect(480, 130) { At = Spot.Top, Y = BelowSlots - 82 }, Components = { Appearing.Grow(), Shortcut.GoOn },
    };

    public void Initialize() => MergeCardsPanel.Initialize();

    /// <summary>Offers the merge, or says what it still needs.</summary>
    public void ShowState(bool canMerge, string hintText)
    {
        hint.Text = hintText;
        if (canMerge)
        {
            MergeButton.Show();
            hintAppears.Hide();
        }
        else
        {
            MergeButton.Hide();
            hintAppears.Show();
        }
    }

    protected override void Wake()
    {
        MergeButton.OnClick += _ =>
        {
            OnMergeClicked?.Invoke();
            MergeCardsPanel.SortCards();
        };
    }

    private PopUp Build()
    {
        frame.Rect.Y = -60;
        frame.CloseAction = () => OnCloseClicked?.Invoke();
        frame.Components.Add(WideMenu.OverSheet(frame));
        frame.Children.Add(MergeCardsPanel);
        frame.Children.Add(new Group
        {
            Rect = new Rect(Length.Full, 110) { At = Spot.Top, Y = BelowSlots - 90 }, Components = { hintAppears }, Children = { hint },
        });
        frame.Children.Add(MergeButton);
        return new PopUp(this, frame) { Outside = { Action = frame.Close!.Click } };
    }
}
