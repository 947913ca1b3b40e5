namespace Content;

/// <summary>Turns taps and drags on the squad field into wishes: this card there, that soldier here. Who owns the squad carries them out.</summary>
public sealed class PlacingCardsController : Component
{
    private const float RAYCAST_DISTANCE = 1000;

    /// <summary>A card has begun to look for its place, or stopped.</summary>
    public static event Action<bool>? OnPlacing;

    private bool isStarted;
    private Camera? mainCamera;
    private UnitCard? unitCard;
    private CardVisualUnit? grabbedUnit;
    private CardVisualUnitPlace? grabbedVisualUnitPlace;
    private CardsPanel? cardsPanel;
    private PlacingCardWindow? placingCardWindow;

    static PlacingCardsController() => App.AtReset(static () => OnPlacing = null);

    /// <summary>The card, and the place that was tapped for it, or on which it was dropped: perhaps a locked one.</summary>
    public event Action<UnitCard, CardVisualUnitPlace>? OnUnitPlaceClicked;

    /// <summary>A place was tapped without a card in hand.</summary>
    public event Action<CardVisualUnitPlace>? OnUnitPlaceSelected;

    /// <summary>The place of the dragged soldier, and the one where he was dropped, if any.</summary>
    public event Action<CardVisualUnitPlace, CardVisualUnitPlace?>? OnDragEnd;

    /// <summary>A card was tapped; whether its buttons are shown now.</summary>
    public event Action<UnitCard?, bool>? OnUnitCardMainButtonClicked;

    public void SubscribeOnEvents()
    {
        TapController.OnClick += TapController_OnClick;
        DragController.OnDragBegin += DragController_OnDragBegin;
        DragController.OnProcessDrag += DragController_OnProcessDrag;
        DragController.OnDragEnd += DragController_OnDragEnd;
        CardVisualUnitPlace.OnUnitGrabbed += CardVisualUnitPlace_OnUnitGrabbed;
    }

    /// <summary>A card in hand is put back, and a soldier in the air goes home.</summary>
    public void UnSubscribeOnEvents()
    {
        StopCardPlacing();
        EndDrag(null);
        TapController.OnClick -= TapController_OnClick;
        DragController.OnDragBegin -= DragController_OnDragBegin;
        DragController.OnProcessDrag -= DragController_OnProcessDrag;
        DragController.OnDragEnd -= DragController_OnDragEnd;
        CardVisualUnitPlace.OnUnitGrabbed -= CardVisualUnitPlace_OnUnitGrabbed;
        cardsPanel = null;
    }

    public void SubscribeToCardsPanel(CardsPanel panel)
    {
        cardsPanel = panel;
        panel.OnUnitCardEquippedClicked += CardsPanel_OnUnitCardEquippedClicked;
        panel.OnUnitCardMainButtonClicked += CardsPanel_OnUnitCardMainButtonClicked;
        panel.OnCardDropped += CardsPanel_OnCardDropped;
    }

    public void StartCardPlacing(UnitCard card)
    {
        unitCard = card;
        isStarted = true;
        if (UnitCardsStorage.GetCardSavedInfo(card.SavedCardKey) is { } saved)
            placingCardWindow = WindowManager.Instance.ShowWindow(WindowType.PlacingCard, new PlacingCardWindowInfo(saved)) as PlacingCardWindow;
        placingCardWindow?.OnCloseButtonClicked += StopCardPlacing;
        OnPlacing?.Invoke(true);
    }

    public void StopCardPlacing()
    {
        if (!isStarted)
            return;
        unitCard = null;
        isStarted = false;
        placingCardWindow?.OnCloseButtonClicked -= StopCardPlacing;
        placingCardWindow = null;
        WindowManager.Instance.Hide(WindowType.PlacingCard);
        OnPlacing?.Invoke(false);
    }

    protected override void Wake() => mainCamera = CameraController.Instance.MainCamera;

    protected override void Destroyed()
    {
        if (cardsPanel.Exists())
        {
            cardsPanel.OnUnitCardEquippedClicked -= CardsPanel_OnUnitCardEquippedClicked;
            cardsPanel.OnUnitCardMainButtonClicked -= CardsPanel_OnUnitCardMainButtonClicked;
            cardsPanel.OnCardDropped -= CardsPanel_OnCardDropped;
        }
        isStarted = false; // the windows go by themselves
        grabbedUnit = null;
        UnSubscribeOnEvents();
    }

    /// <summary>What lies under a point of the view, from (0, 0) lower left to (1, 1).</summary>
    private bool Cast(Vector2 viewPoint, int layer, out Hit hit)
    {
        hit = default;
        if (mainCamera is null)
            return false;
        var ray = mainCamera.RayThrough(viewPoint);
        return Physics.Cast(Ray.Towards(ray.From, ray.Along, RAYCAST_DISTANCE), Layers.Mask(layer), out hit, triggers: true);
    }

    private CardVisualUnitPlace? PlaceAt(Vector2 viewPoint) =>
        Cast(viewPoint, Layer.MenuPlace, out var hit) ? hit.Collider.Get<CardVisualUnitPlace>() : null;

    private void TapController_OnClick(Touch touch)
    {
        if (PlaceAt(touch.Position / View.CanvasSize) is not { } place)
            return;
        if (!isStarted || unitCard is null)
        {
            OnUnitPlaceSelected?.Invoke(place);
            return;
        }
        OnUnitPlaceClicked?.Invoke(unitCard, place);
        if (!place.IsLocked)
            StopCardPlacing();
    }

    private void DragController_OnDragBegin(Vector2 viewPoint)
    {
        if (isStarted || !Cast(viewPoint, Layer.MenuUnit, out var hit) || hit.Collider.Get<CardVisualUnit>() is not { } unit)
            return;
        unit.Grab();
        grabbedUnit = unit;
    }

    private void DragController_OnProcessDrag(Vector2 viewPoint, Vector2 move)
    {
        if (grabbedUnit.Exists() && Cast(viewPoint, Layer.Ground, out var hit))
            grabbedUnit.Node.Position = hit.Point;
    }

    private void DragController_OnDragEnd(Vector2 pixel)
    {
        if (grabbedUnit is not null)
            EndDrag(PlaceAt(pixel / View.Size));
    }

    private void EndDrag(CardVisualUnitPlace? target)
    {
        if (grabbedUnit.Exists())
            grabbedUnit.PutDown();
        if (grabbedUnit.Exists() && grabbedVisualUnitPlace is not null)
            OnDragEnd?.Invoke(grabbedVisualUnitPlace, target);
        grabbedUnit = null;
        grabbedVisualUnitPlace = null;
    }

    private void CardVisualUnitPlace_OnUnitGrabbed(CardVisualUnitPlace place) => grabbedVisualUnitPlace = place;

    private void CardsPanel_OnUnitCardEquippedClicked(UnitCard card, bool isEquipped)
    {
        if (!isEquipped)
            StartCardPlacing(card);
    }

    private void CardsPanel_OnCardDropped(UnitCard card, Vector2 point)
    {
        if (PlaceAt(point / View.CanvasSize) is { } place)
            OnUnitPlaceClicked?.Invoke(card, place);
    }

    private void CardsPanel_OnUnitCardMainButtonClicked(UnitCard? card, bool isShowed)
    {
        StopCardPlacing();
        OnUnitCardMainButtonClicked?.Invoke(card, isShowed);
    }
}
