namespace Game.Tests;

/// <summary>What is seen over a build spot, and what is left of a tower.</summary>
public class SpotLookTests
{
    private static readonly Model cube = new("Tests/Cube", static m => m.Box(default, Vector3.One));

    private static readonly Template<VisualObject> ghost = new("Tests/Ghost", static () =>
    {
        var view = new ModelView { Model = cube };
        return new Node { Components = { view, new VisualObject { renderers = { view } } } };
    });

    public SpotLookTests() => App.Reset(new AppOptions { Seed = 1 });

    [Fact]
    public void AHologramIsNeverWholeBeforeTheLastPiece()
    {
        var hologram = new HologramController { visualObjectPrefab = ghost, endYPoint = 2 };
        Scenes.Active.Add(new Node { Components = { hologram } });
        hologram.Initialize(0);
        var heights = new List<float>();
        foreach (var (factor, seconds) in new[] { (0.5f, 0.4f), (0.999f, 0.4f), (1, 0.15f), (0, 0.02f), (0, 0.4f) }) // the third is cut off by the fourth
        {
            hologram.ChangeFactor(factor);
            Field.Run(seconds);
            heights.Add(MathF.Round(hologram.Node.GetBelow<ModelView>()!.Look.CutHeight, 2));
        }
        Assert.Equal([0.9f, 1.8f, 1.91f, 1.78f, 0], heights);
    }

    [Theory]
    [InlineData(5, "0 1 2 3 4")]
    [InlineData(3, "1 2 3")]
    [InlineData(2, "1.5 2.5")]
    public void AShortRowOfStarsStaysInTheMiddle(int count, string places)
    {
        var row = Stars(5);
        if (count < 5)
        {
            row.LimitUpgradeCount(count);
            row.LimitUpgradeCount(count); // a tower that is built again
        }
        Assert.Equal(places, string.Join(' ', row.BackgroundStarsAnimations.Select(static star => $"{star.Node.LocalPosition.X:0.##}")));
    }

    /// <summary>The last star's frame comes with the star before it, and the row makes room.</summary>
    [Fact]
    public void StarsAreLitOneAfterTheOther()
    {
        var row = Stars(3);
        row.Show();
        var seen = new List<string>();
        foreach (var star in (ReadOnlySpan<int>)[0, 1, 2])
        {
            row.ShowStar(star);
            Field.Run(1);
            seen.Add($"{Count(row.BackgroundStarsAnimations)} {Count(row.ForegroundStarsAnimations)} {row.Node.Position.X:0.#}");
        }
        row.Show(); // built again
        row.ShowStar(0);
        Field.Run(1);
        seen.Add($"{Count(row.ForegroundStarsAnimations)} {row.Node.Position.X:0.#}");
        Assert.Equal(["2 1 0", "3 2 -0.5", "3 3 -0.5", "1 0"], seen);

        static int Count(List<ScaleAnimation> stars) => stars.Count(static star => star.Node.LocalScale.X > 0.9f);
    }

    [Fact]
    public void ARuinFallsApartAndSinks()
    {
        var piece = new Body { IsKinematic = true };
        var whole = new Node("Whole");
        var pieces = new BreakableObject { allBodies = { piece } };
        var breaking = new BreakableUnitComponent
        {
            additionalForceDirection = Vector3.UnitY, forceMagnitude = 100, hideDuration = 1,
            breakableUnitByUpgradeLevel = { [2] = new BreakableInfo { breakableObject = pieces, disabledObjects = { whole } } },
        };
        var ruin = new Node { Components = { pieces }, Children = { new Node { Components = { piece } } } };
        Scenes.Active.Add(new Node { Components = { breaking }, Children = { whole, ruin } });
        breaking.Break(1, -Vector3.UnitZ);
        Field.Run(0.1f);
        Assert.True(whole.IsOn);
        breaking.Break(2, -Vector3.UnitZ);
        Field.Run(0.1f);
        Assert.False(whole.IsOn);
        Assert.Equal((1.41f, -1.41f), (MathF.Round(piece.Velocity.Y, 2), MathF.Round(piece.Velocity.Z, 2)));
        breaking.Hide();
        Field.Run(1.1f);
        Assert.False(pieces.Exists());
    }

    private static UpgradedUnitStarsComponent Stars(int count)
    {
        var stars = new UpgradedUnitStarsComponent { isExclusiveLastStar = true, moveAmplitude = 0.5f };
        var row = new Node { Components = { stars } };
        for (var i = 0; i < count; i++)
        {
            foreach (var list in (ReadOnlySpan<List<ScaleAnimation>>)[stars.backgroundStarsAnimations, stars.foregroundStarsAnimations])
            {
                list.Add(new ScaleAnimation { setInBegin = true });
                row.Children.Add(new Node { LocalPosition = new Vector3(i, 0, 0), Components = { list[^1] } });
            }
        }
        Scenes.Active.Add(row);
        return stars;
    }
}
