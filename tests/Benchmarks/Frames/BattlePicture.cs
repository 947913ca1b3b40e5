/*
 * Builds the nodes of a crowded battle scene, as a recipe that a scene can be started from. Build
 * yields land, camera, people, towers, bullets, fires and canvas one after another, and gives each
 * moving figure a small component that keeps it busy. Figures are picked from the registered
 * assets by the beginning of their name, so the content must be registered before the sequence is
 * walked.
 */
namespace Benchmarks;

/// <summary>Everything that a full battle shows, without its rules: who marches, marches, and who fires, fires.</summary>
internal static class BattlePicture
{
    private const int Enemies = 200, Soldiers = 9, Towers = 12, Bullets = 300, Fires = 12;

    private static readonly LandPlan land = Lands.Meadow02;
    private static readonly Vector2 squad = new(0, 15);

    public static IEnumerable<Node> Build()
    {
        // The fixed seed gives the same picture on each run. The draws happen in the order of the
        // yields, so moving or adding one changes all the places after it.
        var dice = new Random(1);
        yield return new Node("Land") { Components = { new Land(land) } };
        yield return CameraOver(squad);
        // Enemies take the lanes in turn. The first draw is the share of the road already covered,
        // the second becomes a sideways shift from -1 to 1.
        for (var i = 0; i < Enemies; i++)
            yield return Person("Enemies/", i, new March(land.Map.Lanes[i % land.Map.Lanes.Length], dice.NextSingle(), dice.NextSingle() * 2 - 1));
        // Whole division puts three soldiers on each ring: numbers 0 to 2 at radius 1, 3 to 5 at
        // radius 2, 6 to 8 at radius 3. The 40 degrees between neighbours spread all nine over the
        // full turn.
        for (var i = 0; i < Soldiers; i++)
            yield return Person("Soldiers/", i, new Circling(new Vector3(squad.X, 0, squad.Y), 1 + i / 3, i * 40));
        for (var i = 0; i < Towers; i++)
            yield return Tower(i);
        for (var i = 0; i < Bullets; i++)
            yield return new Node("Bullet") { Components = { new ModelView { Model = Assets.Get<Model>("Shots/Bullet") }, new Flight(Around(dice), dice.Next(360)) } };
        for (var i = 0; i < Fires; i++)
            yield return Fire(i, Around(dice));
        yield return new Canvas
        {
            Children =
            {
                new Node("Bars") { Components = { new Rect(900, 400) { At = Spot.Top } }, Children = { Catalogue.Bars.Build() } },
                new Node("Joystick") { Components = { new Rect(420, 420) { At = Spot.Bottom, Y = 120 } }, Children = { Catalogue.Joystick.Build() } },
            },
        };
    }

    /// <summary>As high and as steep as in the game, with a full squad.</summary>
    private static Node CameraOver(Vector2 place)
    {
        const float Distance = 52, Pitch = 52;
        var node = new Node("Camera") { Angles = new Vector3(Pitch, 0, 0), Components = { new Camera { Far = 120 } } };
        // Backs away from the place along the view, so the angles must be set before Forward is
        // read.
        node.Position = new Vector3(place.X, 0, place.Y) - node.Forward * Distance;
        return node;
    }

    private static Node Person(string family, int number, Component way)
    {
        // Only figures with a clip named "Run" will do, as they are shown running. At least one
        // must match, or the remainder below divides by zero.
        var figures = Assets.All<Figure>().Where(figure => figure.Name.StartsWith(family) && figure.Moves.Clips.Any(static clip => clip.Name == "Run")).ToArray();
        return Figure(figures[number % figures.Length], way);
    }

    private static Node Tower(int number)
    {
        var figures = Assets.All<Figure>().Where(static figure => figure.Name.StartsWith("Towers/")).ToArray();
        var spot = land.Map.Spots[number % land.Map.Spots.Length];
        var node = Figure(figures[number % figures.Length], new Busy("Attack"));
        // Once the spots run out, they are used again 3 units further along X: with 5 spots, tower
        // 7 stands on spot 2, shifted by 3.
        node.Position = new Vector3(spot.X + number / land.Map.Spots.Length * 3, 0, spot.Y);
        return node;
    }

    private static Node Figure(Figure figure, Component busy) =>
        new(figure.Name) { Components = { new ModelView { Model = figure.Model }, new Animator { Figure = figure }, busy } };

    private static Node Fire(int number, Vector3 place)
    {
        var effects = new[] { BlastEffects.ExplosionSmall, BlastEffects.ExplosionLarge, BlastEffects.FreezeBurst };
        // Delays of 0, 0.1, 0.2 and so on keep the effects from all starting in the same frame.
        return new Node("Blasts") { LocalPosition = place, Children = { effects[number % effects.Length].Build() }, Components = { new Repeat(number * 0.1f) } };
    }

    private static Vector3 Around(Random dice) => new(squad.X + dice.NextSingle() * 14 - 7, 1.2f, squad.Y + dice.NextSingle() * 24 - 12);
}
