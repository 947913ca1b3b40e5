namespace Gallery;

/// <summary>
/// Small helpers that no level needs: a flag in ever other colours, a coin that spins and an arrow that stays over it,
/// a plate that shines while a ball lies on it, a soldier who dances now and then in place of his rest,
/// and a sign with a camera of its own, which nothing hides. It is as large as ever, though it hangs on something small.
/// </summary>
internal static class HelperGround
{
    public static readonly Exhibit Exhibit = new("trial", "Small helpers", Build) { BestMoment = 2.2f };

    private static IEnumerable<Node> Build()
    {
        var world = new Camera { Background = 0xE9DFC9, Sees = ~Layers.Mask(Layer.Sign) };
        var signs = new Camera { Order = 1, Sees = Layers.Mask(Layer.Sign), Clears = Clearing.Depth };
        var coin = new Node("Coin")
        {
            LocalPosition = new Vector3(0, 0.8f, 1),
            Components = { new ModelView { Model = PickupModels.Coin }, new LoopRotation { rotateSpeed = new Vector3(0, 180, 0) } },
        };
        coin.MoveLocalYTo(1.6f, 0.8f).SetEase(Ease.InOutSine).SetLoops(Tweens.Endless, Loop.BackAndForth);
        return
        [
            new("Floor")
            {
                Layer = Layer.Ground,
                Components = { new ModelView { Model = WorldStand.Floor }, new BoxCollider(24, 2, 24) { Centre = new Vector3(0, -1, 0) } },
            },
            new("Camera")
            {
                LocalPosition = new Vector3(0, 19, -15), LocalAngles = new Vector3(50, 0, 0),
                Components =
                {
                    world, signs, new CameraController { mainCamera = world, worldUiCamera = signs },
                    new CameraSettingsCopyPaste { initCamera = world, targetCamera = signs },
                },
            },
            new("Input") { Components = { new Pointers(), new TouchManager() } },
            Flag(), coin, Plate(), Ball(), Dancer(), new("Small") { LocalScale = new Vector3(0.5f), Children = { Sign() } },
            new("Arrow")
            {
                Components =
                {
                    new ModelView { Model = MarkerModels.YellowDown },
                    new ObjectFollower { targetTransform = coin, offset = new Vector3(0, 1, 0) },
                },
            },
        ];
    }

    private static Node Flag()
    {
        var cloth = new ModelView { Model = FlagModels.Cloth };
        var painter = new MaterialColorChanger();
        var colours = new EventsInvoker
        {
            events =
            [
                () => painter.ChangeColor("E8433A", cloth), () => painter.ChangeColor("4BB64A", cloth), () => painter.ChangeColor("2E8BE8", cloth),
                () => painter.ChangeEmission("FFC02E", cloth),
            ],
        };
        return new Node("Flag")
        {
            LocalPosition = new Vector3(-2.4f, 0, 0), Components = { new ModelView { Model = FlagModels.Pole }, painter, colours, new Changing(colours) },
            Children = { new Node("Cloth") { LocalPosition = new Vector3(0, FlagModels.Top, 0), Components = { cloth } } },
        };
    }

    private static Node Plate()
    {
        var plate = new ModelView { Model = FieldModels.JetpackPad };
        var contact = new CollisionEventsTracker();
        contact.OnEnter += (_, _) => plate.Look.Flash = 0.6f;
        contact.OnExit += (_, _) => plate.Look.Flash = 0;
        return new Node("Plate")
        {
            Layer = Layer.Obstacle, LocalPosition = new Vector3(2.4f, 0, 0), Components = { plate, new BoxCollider(2.4f, 0.3f, 2.4f), contact },
        };
    }

    private static Node Ball() => new("Ball")
    {
        Layer = Layer.Debris, LocalPosition = new Vector3(2.4f, 2, 0),
        Components =
        {
            new Body { HasGravity = true, Turns = Axes.All }, new SphereCollider(0.24f),
            new ModelView { Model = PickupModels.Coin }, new Jumping(),
        },
    };

    private static Node Dancer()
    {
        var figure = SoldierKinds.Soldier.Figures.In(WeatherType.Default);
        var animator = new Animator { Figure = figure };
        var clips = figure.Moves.Clips.ToLookup(static clip => clip.Name);
        var replacer = new AnimationClipReplacer { animator = animator, replacedAnimations = { [clips["Idle"].First()] = clips["Dance"].First() } };
        var changes = new EventsInvoker { events = [replacer.Replace, replacer.UnReplace] };
        return new Node("Dancer")
        {
            LocalPosition = new Vector3(0, 0, 4.4f), LocalRotation = Turning.FromYaw(160),
            Components = { new ModelView { Model = figure.Model }, animator, replacer, changes, new Changing(changes) { Seconds = 2 } },
        };
    }

    private static Node Sign()
    {
        var text = new TextButton("Press me", Panels.Green) { Rect = new Rect(360, 130) };
        var presses = 0;
        text.Button.Clicked += _ => text.Caption.Text = $"{++presses}";
        var panel = new WorldPanel { Rect = new Rect(380, 160) };
        panel.Node.Layer = Layer.Sign;
        panel.Node.LocalScale = new Vector3(0.008f);
        panel.Components.Add(new WorldCameraUiConnector());
        panel.Children.Add(text);
        var grow = new ScaleAnimation { setInBegin = true, showUiAnimationInfo = new(0.4f, 0) { ease = Ease.OutBack } };
        return new Node("Sign")
        {
            LocalPosition = new Vector3(0, 1.2f, -4.8f),
            Components = { new AnimationWorldScaleController(), new LookAtCamera(), grow, new ShowHideInCameraView { baseAnimations = { grow } } },
            Children = { panel },
        };
    }

    /// <summary>One after the other, again and again.</summary>
    private sealed class Changing(EventsInvoker changes) : Component
    {
        public float Seconds = 0.7f;

        private int next;

        protected override void Start() => Change();

        private void Change()
        {
            changes.InvokeEventByIndex(next++ % changes.events.Length);
            Tweens.Delay(Seconds, this, static thing => thing.Change()).LinkTo(Node);
        }
    }

    /// <summary>Up again every few moments.</summary>
    private sealed class Jumping : Component
    {
        protected override void Start() => Jump();

        private void Jump()
        {
            Node.Need<Body>().Velocity = new Vector3(0, 6, 0);
            Tweens.Delay(2.5f, this, static ball => ball.Jump()).LinkTo(Node);
        }
    }
}
