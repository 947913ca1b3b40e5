using static Content.Foes;

namespace Content;

/// <summary>
/// A bare field with targets that only bear it, for developers: what does this squad do in a second, and what does that tower?
/// It is among the levels that can be played instead of the campaign's.
/// </summary>
public static class DamageTest
{
    private const float Health = 2000;

    private static readonly Template<DamageInfoView> figures = new("Developer/DamageInfo", static () =>
    {
        var had = Figure();
        var has = Figure();
        var lost = Figure();
        var line = Sheet.Line(had, has, lost);
        line.Components.Add(new DamageInfoView { initialHealthText = had, currentHealthText = has, receivedDamageText = lost });
        return line;
    });

    private static readonly Template<DamageTestUIController> screen = new("Developer/DamageTest", static () =>
    {
        var reset = Sheet.Key("Reset");
        var loop = Sheet.Key("Auto test");
        var tower = Sheet.Key("Tower test");
        var (results, windows) = (Sheet.Key("Results"), Sheet.Key("Windows"));
        var rounds = new TextField("Rounds");
        var towers = new Choice();
        var fade = Appearing.Fade();
        var total = Figure();
        var average = Figure();
        var most = Figure();
        var status = Figure();
        var loopAverage = Figure();
        var loopMost = Figure();
        var (live, list) = (Rows(), Rows());
        var noted = new Scroll { Rect = new Rect(Length.Full, Length.Full - 20), Components = { new ClipArea() }, Children = { list } };
        return new Canvas
        {
            Order = 1, Name = "DamageTest",
            Components =
            {
                new DamageTestUIController
                {
                    resetButton = reset, autoTestButton = loop, towersTextButton = tower, resultButton = results, uiButton = windows,
                    iterationsInput = rounds, towersDropdown = towers, totalDamageText = total, averageDamagePerSecondsText = average, maxDamagePerSeconds = most,
                    loopStatusText = status, loopAverageDamageText = loopAverage, loopMaxDamageText = loopMost,
                    enemyDamageInfoContent = live, resultDamageContent = list, damageInfoViewPrefab = figures, resultPanelHideAnimations = { fade },
                },
            },
            Children =
            {
                new Panel(Plain.Field)
                {
                    CatchesPresses = true, Rect = new Rect(1020, 400) { At = Spot.Bottom, Y = 20 },
                    Children =
                    {
                        Rows(
                            Sheet.Line(rounds, loop, reset), Sheet.Line(towers, tower), Sheet.Line(results, windows),
                            Sheet.Line(total, average, most), Sheet.Line(status, loopAverage, loopMost), live),
                    },
                },
                new Panel(Plain.Field) { Rect = new Rect(1020, 260) { At = Spot.Bottom, Y = 440 }, Components = { new Group(), fade }, Children = { noted } },
            },
        };
    });

    /// <summary>What stands on the field, seen from the middle of the targets.</summary>
    private static readonly Template<DamageTestController> stand = new("Developer/DamageStand", static () =>
    {
        var targets = new Node("Targets");
        var tower = Place(-5, -5);
        var goal = Place(0, -4);
        for (var place = -2; place <= 2; place++)
            targets.Children.Add(Target(new Vector3(place * 1.6f, 0, Math.Abs(place) * 0.6f)));
        Node[] starts = [Place(0, -10), Place(-6, -9), Place(6, -9)];
        var walk = new DamageTestPlayerController { destinationPoint = goal, originPoints = starts, movementDuration = 6, descendingWaitTime = 2 };
        return new Node
        {
            Components =
            {
                walk, new DamageTestController
                {
                    towerPoint = tower, unitsParent = targets, damageTestUIControllerPrefab = screen, damageTestPlayerController = walk,
                    upgradedTowerControllers = [.. TowerKinds.All.Select(static kind => kind.Spot)],
                },
            },
            Children = { targets, tower, goal, starts[0], starts[1], starts[2] },
        };

        static Node Place(float x, float z) => new("Place") { LocalPosition = new Vector3(x, 0, z) };
    });

    private static readonly LevelPlan plan = new(new LandPlan("DamageTest", Maps.Road with { Spots = [] }, Biomes.Summer))
    {
        Towers = [], Waves = [new([1 * Riflemen])], Encounters = [new(stand, 0, 16, Room: 9)],
    };

    public static readonly Template<SaveBaseLevel> Level = plan.ToTemplate();

    public static string Path => plan.Path;

    private static Node Target(Vector3 at)
    {
        var node = Riflemen.Template.Build();
        var enemy = node.Need<Enemy>();
        enemy.healthSettings = new HealthSettings { healthPoints = Health, canHeal = false, canRespawn = false, isNeedDestroy = false };
        enemy.fireRate = 0;
        enemy.resources = [];
        node.Need<Body>().IsKinematic = true;
        node.LocalPosition = at;
        node.LocalAngles = new Vector3(0, 180, 0);
        return node;
    }

    private static Label Figure() => new("", Plain.Text.At(24)) { Align = Spot.Left, Rect = new Rect(Length.Full, 50) };

    private static Column Rows(params ReadOnlySpan<Node> rows)
    {
        var column = new Column { Gap = 6, Rect = new Rect(Length.Full - 24, Length.Fit) { At = Spot.Top, Y = -10 } };
        foreach (var row in rows)
            column.Children.Add(row);
        return column;
    }
}
