namespace Content;

/// <summary>Where the player chooses another way to play: one card for each game mode. They come in one after the other.</summary>
public sealed class ModesWindow : BaseWindow
{
    private const float SecondsBetweenCards = 0.3f;

    public static readonly Template<ModesWindow> Window = WindowTemplate.Of<ModesWindow>(WindowType.ModesWindow, static () => new ModesWindow().Build());

    private readonly Column cards = new() { Gap = 24, Rect = new Rect(), Align = Spot.Top };
    private readonly Dictionary<ModeSavedInfo, ModeUICard> cardsByMode = [];
    private Sequence appearing;

    /// <summary>A card's start button was pressed.</summary>
    public event Action<ModeSavedInfo>? OnModeCardSelected;

    public void AddEmptyModeCard(ModeSavedInfo savedInfo) => Add(ComingSoonModeUICard.Card.Create(cards), savedInfo);

    public void AddFarmModeCard(ModeSavedInfo modeSavedInfo)
    {
        var card = FarmModeUICard.Card.Create(cards);
        card.OnStartButtonClicked += Card_OnStartButtonClicked;
        card.Initialize(modeSavedInfo);
        Add(card, modeSavedInfo);
    }

    public void UpdateModeTimerText(ModeSavedInfo modeSavedInfo, string timerText) =>
        (cardsByMode.GetValueOrDefault(modeSavedInfo) as FarmModeUICard)?.UpdateTimer(timerText);

    public void UpdateFarmModeCard(ModeSavedInfo modeSavedInfo) => cardsByMode.GetValueOrDefault(modeSavedInfo)?.UpdateCard();

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        foreach (var card in cardsByMode.Values)
            card.Hide();
    }

    protected override void Wake() => appearing = Tweens.Sequence().SetClock(TweenClock.Real).LinkTo(Node);

    private void Add(ModeUICard card, ModeSavedInfo savedInfo)
    {
        cardsByMode.Add(savedInfo, card);
        appearing.Interval(SecondsBetweenCards).Call(card, static card => card.Show());
    }

    /// <summary>Nothing else can be pressed until the scene has changed.</summary>
    private void Card_OnStartButtonClicked(ModeSavedInfo modeSavedInfo)
    {
        TouchManager.DisableInput(this);
        OnModeCardSelected?.Invoke(modeSavedInfo);
    }

    private Node Build()
    {
        var frame = new WindowFrame("Game modes", 1194) { Children = { cards } };
        return new PopUp(this, frame) { ClosesAnywhere = true };
    }
}
