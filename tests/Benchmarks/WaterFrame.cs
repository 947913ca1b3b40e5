using System.Diagnostics;

namespace Benchmarks;

/// <summary>How much of a picture's time its water takes: the lake level is drawn with and without it in turn.</summary>
internal sealed class WaterFrame(WindowedGame game)
{
    private const int Turns = 40, WarmUp = 3, Alike = 3;

    private static readonly LandPlan land = Lands.Dunes03;

    private readonly Camera camera = new() { Near = 10, Far = 120 };
    private readonly Node wet = new("Wet"), dry = new("Dry");

    /// <summary>The oasis fills the middle of the picture.</summary>
    public IEnumerable<Node> Build()
    {
        var country = Country.Of(land).Battlefield;
        var ground = country.Ground;
        wet.Components.Add(new GroundView(ground));
        dry.Components.Add(new GroundView(new Ground { Mesh = ground.Mesh, Area = ground.Area, Map = ground.Map, Dabs = ground.Dabs,
            Colours = ground.Colours }));
        var plants = new Node("Plants");
        foreach (var plant in country.Plants)
        {
            plants.Children.Add(new Node
            {
                LocalPosition = plant.At, LocalRotation = Turning.FromYaw(plant.Yaw), LocalScale = new Vector3(plant.Scale),
                Components = { new ModelView { Model = plant.Model } },
            });
        }
        Lighting.Current = land.Biome.Light;
        return [wet, dry, plants, new("Camera") { LocalPosition = new Vector3(6, 37, -19), LocalAngles = new Vector3(52, 0, 0), Components = { camera } }];
    }

    public double Share()
    {
        var with = new List<double>();
        var without = new List<double>();
        for (var turn = -WarmUp; turn < Turns; turn++)
        {
            Draw(hasWater: true, turn < 0 ? [] : with);
            Draw(hasWater: false, turn < 0 ? [] : without);
        }
        return 1 - without.Median() / with.Median();
    }

    /// <summary>The end of a picture may be drawn in the next frame: the first of several alike is not timed.</summary>
    private void Draw(bool hasWater, List<double> times)
    {
        wet.IsOn = hasWater;
        dry.IsOn = !hasWater;
        camera.DrawsDepth = hasWater; // copied for the water alone
        game.Step(0);
        for (var picture = 0; picture < Alike; picture++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Step(0);
            times.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
    }
}
