namespace Content;

/// <summary>The farm: how often it can still be visited today, and when the next visits come.</summary>
public sealed class FarmModeUICard : ModeUICard
{
    private static readonly Portrait farm = Portrait("Farm", Landmarks.Scarecrow);

    public static readonly Template<FarmModeUICard> Card = WindowTemplate.Of<FarmModeUICard>("FarmModeCard", static () => new FarmModeUICard());

    private readonly Label
        info = new("", Lettering.Body) { Align = Spot.Left, Wraps = true, Rect = new Rect(500, 90) { At = Spot.TopLeft, X = TextLeft, Y = -92 } },
        attempts = new("", Lettering.Strong.At(36)) { Align = Spot.Left, Rect = new Rect(294, 60) { At = Spot.BottomLeft, X = TextLeft, Y = 86 } },
        timer = new("", Lettering.Body.At(32)) { Align = Spot.Left, Rect = new Rect(294, 56) { At = Spot.BottomLeft, X = TextLeft, Y = 30 } };

    private readonly TextButton start;
    private ModeSavedInfo savedInfo = new();

    private FarmModeUICard() : base(Panels.Cream, new Panel(Panels.Tray))
    {
        Picture.Picture = farm;
        start = new TextButton("Start", size: 42)
        {
            Rect = new Rect(190, 112) { At = Spot.BottomRight, X = -28, Y = 26 }, Action = () => OnStartButtonClicked?.Invoke(savedInfo),
        };
        Children.Add(Title(LocalizedTexts.MODE_FARM_KEY, Lettering.Figure, Spot.TopLeft, -26), info, attempts, timer, start);
    }

    public event Action<ModeSavedInfo>? OnStartButtonClicked;

    public CustomButton StartButton => start;

    public void Initialize(ModeSavedInfo modeSavedInfo)
    {
        savedInfo = modeSavedInfo;
        info.Text = LocalizedTexts.ModeUICardInfoText;
        UpdateCard();
    }

    public override void UpdateCard()
    {
        attempts.Text = LocalizedTexts.GetVisitsLeftText(savedInfo.remainingAttemptsCount);
        start.SetLocked(savedInfo.remainingAttemptsCount < 1);
    }

    public void UpdateTimer(string timerText) => timer.Text = timerText;
}
