namespace Engine.Tests;

/// <summary>Everybody walks as fast as his drag and pushes say, however many pictures a second are shown and however fast the time goes.</summary>
public class SpeedTests
{
    private const float StepSeconds = Clock.PhysicsStep;

    private static readonly Vector3 ahead = Vector3.UnitZ;

    /// <summary>Acts in each step, as units do.</summary>
    private sealed class Mover(Body body, float speed, Action<Body> act) : Component, IPhysicsStep
    {
        public Body Body => body;
        public float Speed => speed;
        public void PhysicsStep() => act(body);
    }

    private static List<Mover> Movers()
    {
        const float SpeedCoefficient = 0.036f;
        var bullet = new Body { Velocity = ahead * (1250 * StepSeconds), IsSwept = true };
        var slot = new Body { Drag = 12.5f };
        return
        [
            new(new Body { Drag = 15.3f }, 50 * SpeedCoefficient, body => body.AddVelocity(ahead * SpeedCoefficient * 22)), // enemy
            new(slot, 6, body => body.AddForce(ahead * StepSeconds * 5000)), // lead point
            new(new Body { Drag = 20 }, 6, body => body.AddVelocity((slot.Position - body.Position) with { X = 0 } * 300 * StepSeconds)), // soldier
            new(new Body { Drag = 12.5f }, 9, body => body.AddForce(ahead * StepSeconds * 7500)), // vehicle
            new(bullet, 25, static _ => { }),
        ];
    }

    public static TheoryData<int, float> Clocks
    {
        get
        {
            var clocks = new TheoryData<int, float>();
            foreach (var pictures in (int[])[30, 60, 120])
            {
                foreach (var timeScale in (float[])[0.25f, 1, 3])
                    clocks.Add(pictures, timeScale);
            }
            return clocks;
        }
    }

    [Theory]
    [MemberData(nameof(Clocks))]
    public void EverybodyIsAsFastAsHisDragAndPushesSay(int pictures, float timeScale)
    {
        App.Reset(new AppOptions { Seed = 1 });
        Layers.MeetAll();
        var movers = Movers();
        foreach (var mover in movers)
            Scenes.Active.Add(new Node { Position = new Vector3(movers.IndexOf(mover) * 3, 0, 0), Components = { mover.Body, mover } });
        Clock.TimeScale = timeScale;
        Run(2);
        var starts = movers.ConvertAll(static mover => mover.Body.Position.Z);
        var startSeconds = Clock.Seconds;
        Run(10);
        var seconds = (float)(Clock.Seconds - startSeconds);
        for (var row = 0; row < movers.Count; row++)
        {
            // A step more or less, as the last picture falls.
            var speed = movers[row].Speed;
            Assert.Equal(speed * seconds, movers[row].Body.Position.Z - starts[row], speed * StepSeconds * 1.01f + 0.01f * speed);
        }
        Assert.Equal(0.7f, movers[1].Body.Position.Z - movers[2].Body.Position.Z, 0.1f);

        void Run(float gameSeconds)
        {
            for (var picture = 0; picture < gameSeconds * pictures / timeScale; picture++)
                App.Frame(1f / pictures);
        }
    }

    [Fact]
    public void PickupsAndBonesLieStillSoon()
    {
        var yard = new Yard();
        var pickup = yard.AddThing(new SphereCollider(0.15f), new Vector3(0, 1, 0));
        pickup.Drag = 1;
        pickup.AddForce(new Vector3(140, 250, 60));
        var gun = yard.AddThing(new BoxCollider(0.1f, 0.2f, 0.9f), new Vector3(5, 1.3f, 0));
        gun.Mass = 0.5f;
        gun.Drag = 1;
        gun.AddSpin(new Vector3(3, 1, 2));
        Yard.Run(2);
        Assert.InRange(gun.Velocity.Length(), 0, 0.05f);
        Yard.Run(3);
        Assert.InRange(pickup.Velocity.Length(), 0, 0.1f);
        Assert.Equal(0.15f, pickup.Position.Y, 0.01f);
        Assert.InRange((pickup.Position with { Y = 0 }).Length(), 1, 5);
    }
}
