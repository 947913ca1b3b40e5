namespace Content;

/// <summary>Where the squad is put together: a piece of the next level's land with nine places, as they stand in battle.</summary>
internal static class SquadField
{
    /// <summary>Metres from place to place: deeper than broad, so that nobody hides what is behind him.</summary>
    private static readonly Vector3 step = new(1.9f, 0, 2.2f);

    /// <summary>Metres from the main view's middle back to the field's: below it lie the cards.</summary>
    private const float Behind = 4.55f;

    private const float Pitch = 64, Metres = 22.5f, PlacingMetres = 16, Lens = 40;

    /// <summary>The middle, left, right; then the same behind, and before them.</summary>
    private static readonly Vector2[] places = [new(0, 0), new(-1, 0), new(1, 0), new(0, 1), new(-1, 1), new(1, 1), new(0, -1), new(-1, -1), new(1, -1)];

    /// <summary>Adds its part to the menu.</summary>
    public static Node[] Build(MainMenuManager menu)
    {
        var field = new CardsVisualUnitsField
        {
            places = [.. places.Select(static (place, i) => FieldPlace.Build(i, new Vector3(place.X, 0, place.Y) * step))],
        };
        var land = new Node("Land") { Components = { new FieldLand { Pitch = Pitch } } };
        var (main, placing) = (View("View", Behind, Metres), View("PlacingView", 0, PlacingMetres));
        var squad = new SquadMenuController
        {
            menuPartType = MenuPartType.Squad, isNeedShowRankView = true,
            mainVirtualCamera = main.Need<VirtualCamera>(), placeCamera = placing.Need<VirtualCamera>(),
            cliffVisual = land, cardsVisualUnitsField = field, cardVisualUnitCreator = new CardVisualUnitCreator(),
            placingCardsController = new PlacingCardsController(),
        };
        var node = new Node("SquadField")
        {
            Components =
            {
                field, squad.cardVisualUnitCreator, squad.placingCardsController, squad, new SquadSounds(squad.placingCardsController), new VirtualCameraScale(),
            },
            Children =
            {
                land, main, placing,
                new Node("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(60, 0.2f, 60) { Centre = new Vector3(0, -0.1f, 0) } } },
            },
        };
        foreach (var place in field.places)
            node.Children.Add(place.Node);
        menu.menuPartControllers.Add(squad);
        return [node, Touches()];
    }

    /// <summary>Under all windows: taps and drags on it mean the field.</summary>
    private static Canvas Touches() => new()
    {
        Order = -1, Name = "Field", Children = { new Node("Finger") { Rect = new Rect(), Components = { new TapController(), new DragController() } } },
    };

    private static Node View(string name, float behind, float metres)
    {
        var turn = Turning.FromAngles(new Vector3(Pitch, 0, 0));
        return new Node(name)
        {
            LocalPosition = new Vector3(0, 0, -behind) - Vector3.Transform(Vector3.UnitZ * metres, turn), LocalRotation = turn,
            Components = { new VirtualCamera { Lens = Lens } },
        };
    }
}
