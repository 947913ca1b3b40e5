namespace Content;

/// <summary>
/// What lies behind Play: the level that comes next as a small world under a warm sky, and beside it, for whoever looks along the row, all others.
/// </summary>
internal sealed class LevelRow(Node sky) : Component
{
    private const float SecondsToClear = 0.3f;

    private const float Lens = 27, BetweenWorlds = 5.3f;

    /// <summary>From the middle of the row to the sky, as the camera looks. It stands upright, or the worlds would throw their shadows on it.</summary>
    private const float SkyAway = 8, SkyScale = 1.5f;

    private const float LightFromBelow = 0.75f;

    /// <summary>Metres of a glide beyond the ends of the row.</summary>
    private const float Yields = 3;

    /// <summary>Far from whatever else the menu shows.</summary>
    private static readonly Vector3 place = new(0, 0, 80);

    /// <summary>From the player's seat, and farther away, so that the neighbours can be seen, too. A wide window shows those in any case.</summary>
    private static readonly Seat near = new(24, 23.5f, 0.1f), nearInWide = new(24, 18, 0.15f), far = new(29, 33, 0.1f), farInWide = new(27, 22, 0);

    private static readonly Template<LevelPreviewContainer> container = new("Menu/LevelPlace", static () =>
    {
        var stand = new Node("World");
        return new Node { Components = { new LevelPreviewContainer { levelPreviewParent = stand } }, Children = { stand } };
    });

    private Node islands = null!;

    public static Node Build(GameMenuController game)
    {
        var (seat, scrolling) = (Camera(), Camera());
        var sky = near.Sky();
        var spawn = new Node("Levels");
        var row = new Node("Level row") { LocalPosition = place, Components = { new VirtualCameraScale() } };
        game.mainVirtualCamera = seat.Need<VirtualCamera>();
        var scroller = new CameraScroller
        {
            virtualCamera = scrolling.Need<VirtualCamera>(), maxElasticDistance = Yields,
            scale = new(0.72f, 1), centeringAnimationInfo = new(0.35f, 0) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true },
        };
        seat.Components.Add(new Shaped(isWide => (isWide ? nearInWide : near).Take(seat)));
        scrolling.Components.Add(new Shaped(isWide =>
        {
            var place = isWide ? farInWide : far;
            place.Take(scrolling);
            scroller.scrollSpeed = -place.MetresPerUnit;
        }));
        var service = game.levelPreviewScrollModeService = new LevelPreviewScrollModeService
        {
            spawnPoint = spawn, levelPreviewContainerPrefab = container, cameraScroller = scroller, offsetBetweenElements = BetweenWorlds, sky = sky,
        };
        row.Children.Add(sky, spawn, seat, scrolling);
        row.Components.Add(scroller, service, new LevelRow(sky));
        return row;
    }

    /// <summary>The weather of the level that comes next lies over all of them.</summary>
    protected override void Start()
    {
        if (!App.IsDrawn)
            return;
        var biome = Campaign.NextBiome;
        var beams = Sunbeams.Over(biome);
        Lighting.Current = biome.Light with
        {
            Sun = Vector3.Normalize(biome.Light.Sun with { Y = 0.5f, Z = -1 }),
            Ground = beams.Middle.Rgb * LightFromBelow, Haze = beams.Middle.Rgb, // the sky is all round
        };
        islands = FarIslands.Of(biome);
        sky.Children.Add(beams.Build(), islands);
        LevelPreviewScrollModeService.OnScrollModeStart += ClearSky;
        LevelPreviewScrollModeService.OnScrollModeEnd += FillSky;
    }

    protected override void Destroyed()
    {
        LevelPreviewScrollModeService.OnScrollModeStart -= ClearSky;
        LevelPreviewScrollModeService.OnScrollModeEnd -= FillSky;
    }

    private static Node Camera() => new("View") { Components = { new VirtualCamera { Lens = Lens } } };

    /// <summary>The levels' own worlds take the islands' place.</summary>
    private void ClearSky() => Resize(0);

    private void FillSky() => Resize(1);

    private void Resize(float scale) => islands.ScaleTo(scale, SecondsToClear).SetEase(Ease.InOutQuad).SetClock(TweenClock.Real).LinkTo(islands);

    /// <summary>A view of the row from so many degrees above and so many metres away.</summary>
    private readonly record struct Seat(float Pitch, float Metres, float Raised)
    {
        public float MetresPerUnit => 2 * Metres * MathF.Tan(float.DegreesToRadians(Lens) / 2) / View.Column.Y;

        private Quaternion Turn => Turning.FromAngles(new Vector3(Pitch, 0, 0));

        /// <summary>Before whatever it looks at along the row.</summary>
        public void Take(Node camera)
        {
            camera.LocalPosition = Along(-Metres) with { X = camera.LocalPosition.X };
            camera.LocalRotation = Turn;
        }

        public Node Sky() => new("Sky") { LocalPosition = Along(SkyAway), LocalScale = new Vector3(SkyScale) };

        private Vector3 Along(float metres) => new Vector3(0, Raised, 0) + Vector3.Transform(Vector3.UnitZ * metres, Turn);
    }
}
