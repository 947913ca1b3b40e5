namespace Gallery;

/// <summary>Small parts of the battle's interface that move.</summary>
internal static partial class Trials
{
    private static (Node, Action) Counters()
    {
        var icon = new Image { Rect = new Rect(90, 90) };
        var amount = new Label("", Lettering.Headline) { Rect = new Rect(200, 100) };
        var grow = Appearing.Pop();
        var counter = new ChestCurrencyItem { image = icon, text = amount, scaleAnimation = grow };
        var fill = new Image(BarFill.Green) { Rect = new Rect(600, 60) };
        var cap = new Image(Icons.Star) { Rect = new Rect(90, 90) { At = Spot.Left } };
        fill.Children.Add(cap);
        var bar = new ProgressBarWithEndImage { fillingImage = fill, endImage = cap, fillAnimationInfo = new(1, 0) };
        var timer = new UiTimer();
        var next = new Label("", Lettering.Key) { Rect = new Rect() };
        var appear = Appearing.Grow();
        var waves = new WaveTimer { timerText = next, showHideAnimation = appear };
        var reward = new RewardItem
        {
            icon = new Image { Rect = new Rect(90, 90) },
            nameLabel = new Label("", Lettering.Key) { Rect = new Rect(300, 100) }, countLabel = new Label("", Lettering.Number) { Rect = new Rect(200, 100) },
        };
        var column = new Column
        {
            Gap = 50, Rect = new Rect(700, Length.Fit),
            Children =
            {
                new Row { Gap = 20, Rect = new Rect(Length.Full, 100), Components = { grow, counter }, Children = { icon, amount } },
                new Node("Bar") { Rect = new Rect(600, 90), Components = { bar }, Children = { fill } },
                timer,
                new Panel(Panels.Dark) { Rect = new Rect(Length.Full, 100), Components = { appear, waves }, Children = { next } },
                new Row
                {
                    Gap = 20, Rect = new Rect(Length.Full, 100), Components = { reward }, Children = { reward.icon, reward.nameLabel, reward.countLabel },
                },
            },
        };
        return (new Node("Counters") { Rect = new Rect(), Components = { new UpdateController() }, Children = { column } }, () =>
        {
            counter.Initialize(new CurrencyValue(CurrencyType.Gold, 100), 0);
            counter.ChangeText(150);
            bar.ChangeProgressImmediate(0);
            bar.ChangeProgress(0.8f, isNeedAnimate: true);
            timer.StartTimer(75);
            Tweens.Value(5f, 0f, 5, seconds => waves.OnTimeToSpawnWaveChanged(seconds, 0)).OnDone(waves.HideOnWaveSpawned);
            reward.Initialize(Icons.Gold, "Gold", "+20");
        });
    }

    private static (Node, Action) Boarding()
    {
        var activator = new VehicleActivatorUi { usualFillGroup = Ring(RingFill.Progress), rewardedFillGroup = Ring(RingFill.Countdown) };
        var rings = new Node("Rings")
        {
            Rect = new Rect(400, 400), Components = { activator }, Children = { activator.usualFillGroup.mainObject, activator.rewardedFillGroup.mainObject },
        };
        return (rings, () => Tweens.Value(activator, 0f, 1f, 2, static (ring, fill) => ring.ChangeFillAmount(fill)).OnDone(activator.SetRewarded));

        static VehicleActivatorUi.FillGroupInfo Ring(RingFill picture)
        {
            var fill = new Image(picture);
            var cap = new Image(Icons.Star) { Rect = new Rect(70, 70) };
            var start = new Image(Icons.Flag) { Rect = new Rect(70, 70) { Y = 176 } };
            return new(new Node("Ring") { Rect = new Rect(), Children = { fill, start, cap } }, fill, cap, start, 176);
        }
    }

    /// <summary>They stay over what stands in the world; the button goes when it is pressed.</summary>
    private static (Node, Action) Joined()
    {
        var tank = new Node("Place") { LocalPosition = new Vector3(0, 0, 10) };
        var eye = new Camera { Lens = 40 };
        var key = new TextButton("Press me") { Rect = new Rect(320, 120) { At = Spot.BottomLeft, Own = Spot.Centre } };
        var joined = new TransformJoinedButton { button = key.Button, root = key, Rect = new Rect(0, 0) { At = Spot.BottomLeft } };
        joined.Children.Add(key);
        var world = new Node("World") { Children = { tank, new Node("Eye") { Components = { eye } } } };
        return (new Node("Joined") { Rect = new Rect(), Children = { world, joined } }, () =>
        {
            joined.Initialize(eye, tank, new Vector2(0, 100), null);
            tank.MoveLocallyTo(new Vector3(2, 2, 10), 2).SetLoops(Tweens.Endless, Loop.BackAndForth).SetId(tank);
        });
    }
}
