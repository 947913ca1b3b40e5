using System.Diagnostics;

namespace Benchmarks;

/// <summary>
/// What a lake full of floating things, a crater that throws whoever passes, and a car on its way add to a step of the same full battle.
/// They come and go in turn, so that whatever else slows the machine slows both.
/// </summary>
internal sealed class Hazards : IBenchmark
{
    private const int Rounds = 40, Steps = 400, Settling = 150, Floating = 60;

    /// <summary>Above the battle: it costs only what floats on it.</summary>
    private const float LakeHeight = 60;

    private readonly List<Node> hazards = [];

    public IEnumerable<(string Name, double Value)> Measure()
    {
        EndlessBattle.WarmUp();
        var lake = AddLake();
        var crater = AddCrater();
        var car = AddCar();
        EndlessBattle.Run(Settling * 20); // everybody has been thrown and burnt once
        var floating = lake.FloatingCount;
        var thrown = crater.StandingCount;
        var speed = car.Rigidbody!.Velocity.Length();
        var added = new double[Rounds];
        var plain = new double[Rounds];
        var bytes = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            var with = Time(isOn: true, out bytes[round]);
            plain[round] = Time(isOn: false, out _);
            added[round] = with - plain[round];
        }
        return
        [
            ("added_microseconds", added.Median()), ("microseconds_without", plain.Median()), ("bytes_per_step", bytes.Median()),
            ("floating_bodies", floating), ("enemies_on_crater", thrown), ("car_speed", speed),
        ];
    }

    private double Time(bool isOn, out double bytes)
    {
        foreach (var node in hazards)
            node.IsOn = isOn;
        foreach (var soldier in PlayerController.Instance.AllCharacters)
            soldier.Node.IsOn = !isOn; // they sit in the car
        EndlessBattle.Run(Settling);
        var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        EndlessBattle.Run(Steps);
        bytes = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / Steps;
    }

    private Game.Lake AddLake()
    {
        var water = Waters.Build(new Vector2(-10, -10), new Vector2(10, 10));
        water.LocalPosition = new Vector3(0, LakeHeight, 0);
        for (var i = 0; i < Floating; i++)
        {
            water.Children.Add(new Node("Floating")
            {
                Layer = Layer.Debris, LocalPosition = new Vector3(i % 10 * 1.5f - 7, 0.5f, i / 10 * 1.5f - 4),
                Components = { new Body { Mass = 0.4f, HasGravity = true, Turns = Axes.All, Drag = 0.8f, SpinDrag = 1 }, new BoxCollider(0.3f, 0.2f, 0.4f) },
            });
        }
        Add(water);
        return water.Need<Game.Lake>();
    }

    /// <summary>In the middle of the road. It erupts once in each round.</summary>
    private CraterField AddCrater()
    {
        var node = BadGround.Crater.Build();
        node.LocalPosition = new Vector3(0, 0, 20);
        node.Need<SphereCollider>().Radius = 1.9f;
        var crater = node.Need<CraterField>();
        var rest = Steps * Clock.PhysicsStep - crater.particlesLag - crater.burstDuration;
        crater.randomInterval = new MinMaxValue(rest, rest);
        crater.damageOverTimeZone.damage = 0;
        Add(node);
        return crater;
    }

    /// <summary>Ridden: it follows the lead point, and the soldiers are gone as long as it is there.</summary>
    private VehicleUnit AddCar()
    {
        var place = Vehicles.Car.Create(new Vector3(0, 0, 12), Quaternion.Identity);
        var car = place.vehicleUnit;
        EndlessBattle.Run(2);
        car.Node.SetParent(null);
        place.Node.Destroy();
        car.Node.IsOn = true;
        car.IsOn = true;
        car.canDamageUnitsOnCollision = false;
        car.Rigidbody!.IsKinematic = false;
        car.Collider!.IsOn = true;
        car.fuel!.wasteSpeed = 0;
        car.Initialize(Vector3.Zero, PlayerController.Instance.MainPointToFollow!);
        hazards.Add(car.Node);
        return car;
    }

    private void Add(Node node)
    {
        Scenes.Active.Add(node);
        hazards.Add(node);
    }
}
