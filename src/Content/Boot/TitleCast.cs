namespace Content;

/// <summary>Brings the base and the squad onto the title, one after the other, as soon as their pictures are taken.</summary>
internal sealed class TitleCast : Component
{
    private const float EntrySeconds = 0.42f, BetweenEntries = 0.09f;

    private static readonly Portrait home = new("Title/Base", static () => new Node
    {
        Children =
        {
            Standing(BaseFigure.Figure.Model, 0, 0, 0),
            Standing(TowerKinds.LaserGun.Figure.Model, -5, 0.4f, 15),
            Standing(TowerKinds.WatcherTower.Figure.Model, 5, -0.6f, -15),
            Standing(Trees.Oak, -4.3f, -3, 0),
            Standing(Trees.Pine, 3.4f, -3.2f, 40),
            Standing(Trees.LightOak, -6.8f, -1.6f, 80),
            Standing(Trees.Pine, 7, -1.6f, 10),
        },
    }, new Shot(1080, 560) { Yaw = 0, Pitch = 7, Lens = 26 });

    /// <summary>Those at the back first.</summary>
    private static readonly Hero[] squad =
    [
        new(SoldierKinds.Sniper.Figures, "Idle", 0.3f, 28, new(-385, 470), 300),
        new(SoldierFigures.Medic, "Punch", 0.2f, -28, new(385, 470), 300),
        new(SoldierKinds.MiniGun.Figures, "Guard", 0.1f, 24, new(-225, 385), 370),
        new(SoldierKinds.RocketBomber.Figures, "Guard", 0.4f, -24, new(225, 385), 360),
        new(SoldierKinds.Soldier.Figures, "Jump", 0.62f, 6, new(0, 290), 470),
    ];

    protected override void Start() => Run(Enter());

    private IEnumerator<Wait> Enter()
    {
        if (!App.IsDrawn)
            yield break;
        var preparation = Task.WhenAll(squad.Select(static hero => hero.Picture).Append(home).Select(static picture => Task.Run(picture.Prepare)));
        yield return Wait.Until(() => preparation.IsCompleted);
        home.Take();
        Enter(new Node("Base")
        {
            Rect = new Rect(1060, 550) { At = Spot.Bottom, Pivot = Spot.Bottom, Y = 690 }, Children = { Shadow(1060, 60, 78), new Image(home) },
        }, 0);
        foreach (var hero in squad)
        {
            yield return Wait.Frame;
            hero.Picture.Take();
        }
        for (var i = 0; i < squad.Length; i++)
            Enter(squad[i].Build(), i * BetweenEntries);
    }

    /// <summary>Springs up from its foot. The battle that begins beneath ends all tweens but those of the splash screen.</summary>
    private void Enter(Node one, float delay)
    {
        one.LocalScale = Vector3.Zero;
        Node.Children.Add(one);
        one.ScaleTo(1, EntrySeconds).SetDelay(delay).SetEase(Springs.Overshoot).SetClock(TweenClock.Real).SetId(SplashScreen.HIDE_CANVAS_TWEEN_ID);
    }

    private static Glow Shadow(float width, float height, float y) =>
        new(Colours.Shade.Fade(0.6f)) { Rect = new Rect(width, height) { At = Spot.Bottom, Own = Spot.Centre, Y = y } };

    private static Node Standing(Model model, float x, float z, float yaw) => new(model.Name)
    {
        LocalPosition = new Vector3(x, 0, z), LocalRotation = Turning.FromYaw(yaw), Components = { new ModelView { Model = model } },
    };

    /// <summary>A soldier in one moment of a move.</summary>
    /// <param name="Foot">from the middle of the lower edge</param>
    private sealed record Hero(Figure Figure, string Move, float Phase, float Yaw, Vector2 Foot, float Height)
    {
        public Portrait Picture { get; } = new($"Title/{Figure.Name}", Figure, Figure.Moves.Clips.First(clip => clip.Name == Move), Phase,
            new Shot(480, 560) { Yaw = Yaw, Pitch = 8 });

        public Node Build() => new("Hero")
        {
            Rect = new Rect(Height * 480 / 560, Height) { At = Spot.Bottom, Pivot = Spot.Bottom, X = Foot.X, Y = Foot.Y },
            Children =
            {
                Shadow(Height * 0.66f, Height * 0.13f, Height * 0.045f),
                new Image(Picture),
            },
        };
    }
}
