namespace Content.Tests;

/// <summary>Prices, towers with their stars and arrows, and chests with what they hold: on the screen none of them may lie behind another.</summary>
public class SignTests
{
    private const float CameraDegrees = 52;

    /// <summary>Metres on the screen: round a tower from its foot to its stars, over those, and round a chest.</summary>
    private static readonly Vector2 tower = new(1, 0.2f), arrow = new(0.55f, 1.8f), chest = new(0.6f, 0.4f);

    public static TheoryData<string> Names => [.. Campaign.Templates.Select(static level => level.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void NothingCoversAnother(string name)
    {
        AllContent.Register();
        var level = Campaign.Templates.Single(template => template.Name == name).Sample;
        var drops = level.GetBelow<WaveChestSpawnController>()?.chestAfterWaveInfo.spawnPlaces ?? [];
        Place[] lasting =
        [
            .. level.GetAllBelow<BaseResourceCollectorController>().Where(static spot => spot.gateCurrencyPopup is not null).Select(At),
            .. level.GetAllBelow<BaseChest>().Select(static chest => At(chest, chest.Node.Position)),
        ];
        Place[] all = [.. lasting, .. drops.Select(static place => At(Chests.Dropped.Sample.Need<BaseChest>(), place.Position))];
        var faults = all.SelectMany((place, number) =>
            lasting.Take(number).Where(place.Covers).Select(other => $"{place.Name} and {other.Name}"));
        Assert.True(!faults.Any(), $"{name}: {string.Join("; ", faults)}");
    }

    private static Place At(BaseResourceCollectorController spot)
    {
        var at = spot.Node.Position;
        var price = spot.gateCurrencyPopup!.Node;
        var sign = Board(price, price.Position);
        return spot is UpgradedTowerController { upgradedUnitStarsComponent.Node.Position: var stars }
            ? new($"{spot.Node.Name} at {at}",
                [sign, new(Seen(at) - tower, Seen(stars) + tower), new(Seen(stars) - arrow with { Y = 0 }, Seen(stars) + arrow)])
            : new($"the trap at {at}", [sign]);
    }

    private static Place At(BaseChest what, Vector3 at)
    {
        var body = new Area(Seen(at) - chest, Seen(at) + chest);
        return new($"{what.Node.Name} at {at}",
            what.chestViewPrefab is { } sign ? [body, Board(sign.Sample, at + what.linkedUiPositionTransform!.LocalPosition)] : [body]);
    }

    private static Area Board(Node sign, Vector3 at)
    {
        var panel = sign.GetBelow<WorldPanel>()!;
        var board = panel.Node.Children[0].Rect; // without the room for its shadows
        var half = new Vector2(board.Width.Units, board.Height.Units) * panel.Node.Parent!.LocalScale.X / 2;
        return new(Seen(at) - half, Seen(at) + half);
    }

    /// <summary>From so far away that what is near looks no larger.</summary>
    private static Vector2 Seen(Vector3 at)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(CameraDegrees));
        return new(at.X, at.Y * cosine + at.Z * sine);
    }

    private sealed record Place(string Name, Area[] Areas)
    {
        public bool Covers(Place other) => Areas.Any(area => other.Areas.Any(area.Covers));
    }

    private readonly record struct Area(Vector2 Low, Vector2 High)
    {
        public bool Covers(Area other) => Low.X < other.High.X && other.Low.X < High.X && Low.Y < other.High.Y && other.Low.Y < High.Y;
    }
}
