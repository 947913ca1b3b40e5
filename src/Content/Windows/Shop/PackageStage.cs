namespace Content;

/// <summary>Packages as they are opened, and the stage on which that happens: nothing else stands there, and only its own camera sees it.</summary>
internal static class PackageStage
{
    /// <summary>Far from whatever else the menu shows.</summary>
    private static readonly Vector3 place = new(300, 0, 0);

    /// <summary>From the middle of a package to the camera, which looks down a little.</summary>
    private const float Metres = 4.6f, Pitch = 18, Lens = 24, Middle = 0.66f;

    private const float Hover = 0.06f, HoverSeconds = 1.4f, Turn = 8, TurnSeconds = 2.2f, ReturnSeconds = 0.25f;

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

    public static Template<OpenPackageView> ViewOf(Figure package) => views[package];

    /// <summary>With the shop's own stage.</summary>
    public static Node Build(ShopMenuController shop)
    {
        var camera = shop.packageVisualCamera;
        var view = Turning.FromAngles(new Vector3(Pitch, 180, 0));
        var eye = new Node("Eye")
        {
            LocalRotation = view, LocalPosition = Vector3.UnitY * Middle - Vector3.Transform(Vector3.UnitZ, view) * Metres, Components = { camera },
        };
        camera.IsOn = false;
        camera.Lens = Lens;
        camera.Sees = Layers.Mask(Layer.Stage);
        var hover = new TweenPlayer
        {
            Make = static node => node.MoveLocalYTo(Hover, HoverSeconds)
                .SetEase(Ease.InOutSine).SetLoops(Tweens.Endless, Loop.BackAndForth).SetClock(TweenClock.Real),
        };
        var turn = new TweenPlayer
        {
            Make = static node => node.TurnLocallyTo(new Vector3(0, Turn, 0), TurnSeconds)
                .SetEase(Ease.InOutSine).SetLoops(Tweens.Endless, Loop.BackAndForth).SetClock(TweenClock.Real),
        };
        var back = new TweenPlayer { Make = static node => node.TurnLocallyTo(Vector3.Zero, ReturnSeconds).SetClock(TweenClock.Real) };
        var down = new TweenPlayer { Make = static node => node.MoveLocalYTo(0, ReturnSeconds).SetClock(TweenClock.Real) };
        shop.packageIdleAnimations = [hover, turn];
        shop.packageReturnToNormalAnimations = [back, down];
        shop.packageVisualParent.LocalAngles = new Vector3(0, -Turn, 0);
        foreach (var player in (TweenPlayer[])[hover, turn, back, down])
            shop.packageVisualParent.Components.Add(player);
        return new Node("PackageStage") { LocalPosition = place, Components = { new ShopWindowDressing(shop) }, Children = { eye, shop.packageVisualParent } };
    }

    /// <summary>Takes the pictures of the packages before the player looks into the shop.</summary>
    private sealed class ShopWindowDressing(ShopMenuController shop) : Component
    {
        protected override void Start()
        {
            if (App.IsDrawn)
                Run(PicturesAhead.Take(PackagePictures.OnSale(shop)));
        }
    }
}
