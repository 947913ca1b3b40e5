namespace Content;

/// <summary>One card for each game mode. They come in one after the other.</summary>
public sealed class ModesWindow : BaseWindow
{
    /// <summary>Seconds before each card.</summary>
    public float cardAppearInterval = 0.3f;
    public required CustomButton closeButton;

    /// <summary>The cards hang below this node.</summary>
    public required Node content;
    public required ITemplate<FarmModeUICard> farmModeUICardTemplate;
    public required ITemplate<ComingSoonModeUICard> comingSoonModeUICardTemplate;

    private readonly Dictionary<ModeSavedInfo, ModeUICard> instancedModeCards = [];
    private Sequence modeCardsAppearSequence;

    /// <summary>A card's start button was pressed.</summary>
    public event Action<ModeSavedInfo>? OnModeCardSelected;

    public void AddEmptyModeCard(ModeSavedInfo savedInfo) => Add(comingSoonModeUICardTemplate.Create(content), savedInfo);

    public void AddFarmModeCard(BaseModeRemoteInfo modeRemoteInfo, ModeSavedInfo modeSavedInfo)
    {
        var card = farmModeUICardTemplate.Create(content);
        card.OnStartButtonClicked += Card_OnStartButtonClicked;
        card.Initialize(modeRemoteInfo, modeSavedInfo);
        Add(card, modeSavedInfo);
    }

    public void UpdateModeTimerText(ModeSavedInfo modeSavedInfo, string timerText) =>
        (instancedModeCards.GetValueOrDefault(modeSavedInfo) as IReloadableView)?.UpdateTimer(timerText);

    public void UpdateFarmModeCard(ModeSavedInfo modeSavedInfo) => instancedModeCards.GetValueOrDefault(modeSavedInfo)?.UpdateCard();

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        foreach (var card in instancedModeCards.Values)
            card.Hide();
    }

    protected override void Wake()
    {
        modeCardsAppearSequence = Tweens.Sequence().SetClock(TweenClock.Real).LinkTo(Node);
        closeButton.OnClick += _ => Hide();
    }

    private void Add(ModeUICard card, ModeSavedInfo savedInfo)
    {
        instancedModeCards.Add(savedInfo, card);
        modeCardsAppearSequence.Interval(cardAppearInterval).Call(card, static card => card.Show());
    }

    /// <summary>Nothing else can be pressed until the scene has changed.</summary>
    private void Card_OnStartButtonClicked(ModeSavedInfo modeSavedInfo)
    {
        TouchManager.DisableInput(this);
        OnModeCardSelected?.Invoke(modeSavedInfo);
    }
}
