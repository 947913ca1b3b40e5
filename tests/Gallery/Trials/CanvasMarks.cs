namespace Gallery;

/// <summary>Marks that lie on the canvas, not in the world: the health of somebody important, what he loses, and a badge while he is in danger.</summary>
internal static class CanvasMarks
{
    public static readonly Exhibit Exhibit = new("trial", "Marks on the canvas", Build) { BestMoment = 4.6f };

    private static readonly Template<UiUnitHealthBar> bar = new("Gallery/UnitBar", static () =>
    {
        var fill = new Bar(BarFill.Red);
        var pop = Appearing.Grow();
        fill.Rect = new Rect(620, 60);
        fill.Components.Add(pop);
        var shadow = new Image(BarFill.Lost) { IsOn = false };
        fill.Components.Add(new UiUnitHealthBar
        {
            healthFactorForEnable = 0.95f, healthFactorForDisable = 1, showHideAnimation = pop,
            healthImage = { image = fill.Image, changeHealthAnimationInfo = new(0.3f, 0) }, barShadow = { image = shadow },
        });
        fill.Children.Add(shadow);
        return fill;
    });

    private static readonly Template<DamageNotificationItem> number = new("Gallery/Loss", static () =>
    {
        var text = new Label("", Lettering.Headline) { Rect = new Rect(300, 120) };
        text.Components.Add(new DamageNotificationItem { text = text, offset = new Vector3(0, 160, 0), duration = 0.8f });
        return text;
    });

    private static IEnumerable<Node> Build()
    {
        var target = ShootingRange.Target(new Vector3(0, 0, 6));
        var pop = Appearing.Pop();
        var badge = new MenuNotificationItem { showAnimation = pop };
        var marks = new Node("Marks") { Rect = new Rect(700, 300) { At = Spot.Top, Y = -200 }, Components = { new UnitHealthBarsPanel() } };
        return
        [
            .. DrillField.Seen(new Vector3(0, 13, -4)), target,
            new Canvas
            {
                Children = { marks, new Image(Icons.Skull) { Rect = new Rect(150, 150) { At = Spot.Top, Y = -60 }, Components = { pop, badge } } },
            },
            new("Story") { Components = { new Story(target.Need<Enemy>(), marks, badge) } },
        ];
    }

    private sealed class Story(Enemy target, Node marks, MenuNotificationItem badge) : Component
    {
        private const int Loss = 12;

        protected override void Start()
        {
            UnitHealthBarsPanel.Instance.AddBar(bar, target);
            Strike();
        }

        private void Strike()
        {
            Tweens.Delay(0.7f, this, static story => story.Strike()).LinkTo(Node);
            if (!target.IsAlive)
                return;
            target.Hit(null, Loss, false);
            Pool.Take(number, marks.Position, Quaternion.Identity, marks).Initialize(Loss);
            if (target.CurrentHealthFactor < 0.9f)
                badge.Show();
            if (!target.IsAlive)
                badge.Hide(shouldDestroy: false);
        }
    }
}
