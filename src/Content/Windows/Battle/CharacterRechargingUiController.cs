namespace Content;

/// <summary>Small cards at the edge: who has fallen and will be back, the latest first.</summary>
public sealed class CharacterRechargingUiController : Piece
{
    private readonly List<CharacterRechargingElement> existedElements = [];
    private PlayerController? squad;

    public CharacterRechargingUiController()
    {
        Rect = new Rect(CharacterRechargingElement.Width, 900) { At = Spot.TopLeft, X = Space.Margin, Y = -250 };
        Components.Add(new Column { Gap = 10, Align = Spot.Top });
    }

    protected override void Wake()
    {
        squad = PlayerController.Instance;
        squad.OnPlayerKilled += PlayerController_OnPlayerKilled;
        squad.OnAllDied += PlayerControllerOnAllDied;
    }

    protected override void Destroyed()
    {
        if (!squad.Exists())
            return;
        squad.OnPlayerKilled -= PlayerController_OnPlayerKilled;
        squad.OnAllDied -= PlayerControllerOnAllDied;
    }

    private void PlayerController_OnPlayerKilled(BasePlayer player)
    {
        if (CommonObjectsData.GetUnitCardData(player.CharacterType) is not { } card)
            return;
        var element = new CharacterRechargingElement(card.UnitSprite);
        Children.Add(element);
        element.Node.Order = 0;
        existedElements.Add(element);
        element.Show(player.RespawnTime, done => existedElements.Remove(done));
    }

    private void PlayerControllerOnAllDied()
    {
        foreach (var element in existedElements)
            element.Hide();
        existedElements.Clear();
    }

    /// <summary>A fallen soldier, and how long until he is back.</summary>
    private sealed class CharacterRechargingElement : Piece
    {
        public const float Width = 92, Height = 108;

        private readonly Image fill = new(BarFill.Green) { Fill = 0, Rect = new Rect() };
        private readonly BaseAnimation grow = Appearing.Grow();

        public CharacterRechargingElement(IPicture? portrait)
        {
            Rect = new Rect(Width, Height);
            Components.Add(new Panel(Panels.Dark with { Radius = 22 }), grow);
            Children.Add(
                new Image(portrait) { Rect = new Rect(80, 80) { At = Spot.Top, Y = -4 } },
                new Node("Bar") { Rect = new Rect(72, 14) { At = Spot.Bottom, Y = 10 }, Children = { fill } });
        }

        /// <param name="seconds">of the game</param>
        /// <param name="callback">when the time is up</param>
        public void Show(float seconds, Action<CharacterRechargingElement> callback)
        {
            grow.Show();
            Tweens.Value(fill, 0f, 1f, seconds, static (image, share) => image.Fill = share).SetEase(Ease.Linear).LinkTo(Node).OnDone(() =>
            {
                callback(this);
                Hide();
            });
        }

        /// <summary>Twice is harmless.</summary>
        public void Hide() => grow.Hide(callback: Node.Destroy);
    }
}
