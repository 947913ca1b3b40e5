namespace Content;

/// <summary>Packages as they are opened, and the stage on which that happens: nothing else stands there, and only its own camera sees it.</summary>
internal sealed class PackageStage : Component
{
    /// <summary>So many times wider and higher than a package is its picture: there is room for the strip that is torn off.</summary>
    public const float Room = 1.8f;

    private const int PictureSide = 1792;

    /// <summary>From the middle of a package to the camera, which looks down a little. The lens is that of a picture without room round the package.</summary>
    private const float Metres = 4.6f, Pitch = 18, Lens = 24, Middle = 0.66f;

    private const float Hover = 0.06f, HoverSeconds = 1.4f, Turn = 8, TurnSeconds = 2.2f, ReturnSeconds = 0.25f;

    /// <summary>Far from whatever else the menu shows, and from the stage of the towers.</summary>
    private static readonly Vector3 place = new(600, 0, 0);

    private static readonly Dictionary<Figure, Template<OpenPackageView>> views =
        new[]
        {
            PackFigures.Squad, PackFigures.EliteSquad, PackFigures.Tower, PackFigures.EliteTower, ChestFigures.Steel, ChestFigures.Gold, ChestFigures.Reward,
        }.ToDictionary(static figure => figure, static figure => new Template<OpenPackageView>($"Packages/{figure.Name}", () =>
            {
                var animator = new Animator { Figure = figure, IsOnRealTime = true };
                return new Node
                {
                    Layer = Layer.Stage, Components = { new ModelView { Model = figure.Model }, animator, new OpenPackageView { animator = animator } },
                };
            }));

    public static readonly ITemplate[] All = [.. views.Values];

    private readonly Node stand = new("Package");

    private readonly Camera camera = new()
    {
        IsOn = false, Sees = Layers.Mask(Layer.Stage), Lens = float.RadiansToDegrees(2 * MathF.Atan(Room * MathF.Tan(float.DegreesToRadians(Lens / 2)))),
    };

    private PictureTarget? picture;
    private OpenPackageView? package;

    public PackageStage()
    {
        var view = Turning.FromAngles(new Vector3(Pitch, 180, 0));
        _ = new Node("PackageStage")
        {
            LocalPosition = place, Components = { this },
            Children =
            {
                stand,
                new Node("Eye")
                {
                    LocalRotation = view, LocalPosition = Vector3.UnitY * Middle - Vector3.Transform(Vector3.UnitZ, view) * Metres, Components = { camera },
                },
            },
        };
    }

    public static Template<OpenPackageView> ViewOf(Figure package) => views[package];

    /// <summary>A package hovers there until it is opened.</summary>
    public void Show(ITemplate<OpenPackageView>? view, OpenPackageWindowInfo info)
    {
        camera.Target = picture ??= new PictureTarget(PictureSide, PictureSide);
        camera.IsOn = true;
        package?.Node.Destroy();
        package = view?.Create(stand);
        package?.OnOpened += StandStill;
        FaceSun();
        Tweens.Kill(this);
        stand.LocalPosition = Vector3.Zero;
        stand.LocalAngles = new Vector3(0, -Turn, 0);
        Sway(stand.MoveLocalYTo(Hover, HoverSeconds));
        Sway(stand.TurnLocallyTo(new Vector3(0, Turn, 0), TurnSeconds));
        info.packageRenderTexture = picture;
        info.openPackageView = package;
    }

    public void Close()
    {
        camera.IsOn = false;
        Tweens.Kill(this);
    }

    protected override void Destroyed() => picture?.Dispose();

    /// <summary>It shines on what the camera sees, a little from the side. Each land has its own.</summary>
    private void FaceSun()
    {
        var sun = Lighting.Current.Sun;
        Node.LocalRotation = Turning.FromYaw(float.RadiansToDegrees(MathF.Atan2(sun.X, sun.Z)) + 25);
    }

    private void Sway(Tween tween) =>
        tween.SetEase(Ease.InOutSine).SetLoops(Tweens.Endless, Loop.BackAndForth).SetClock(TweenClock.Real).SetId(this).LinkTo(stand);

    private void StandStill()
    {
        Tweens.Kill(this);
        stand.MoveLocalYTo(0, ReturnSeconds).SetClock(TweenClock.Real).SetId(this).LinkTo(stand);
        stand.TurnLocallyTo(Vector3.Zero, ReturnSeconds).SetClock(TweenClock.Real).SetId(this).LinkTo(stand);
    }
}
