namespace Engine.Tests;

public class BulletTests
{
    [Theory]
    [InlineData(25)]
    [InlineData(60)]
    [InlineData(300)]
    public void ABulletStrikesTheFirstThingInItsWayAndNothingBehindIt(float speed)
    {
        for (var start = 0f; start < 1; start += 0.07f)
        {
            var yard = new Yard();
            var first = yard.AddUnit(new Vector3(10, 0, 0.2f), "First");
            var second = yard.AddUnit(new Vector3(10.8f, 0, 0), "Second");
            yard.Add("Wall", Yard.Thing, new Vector3(12, 1, 0), new BoxCollider(0.05f, 3, 3));
            var bullet = yard.AddBullet(new Vector3(start, 1, 0), speed);
            Yard.Run(1);
            Assert.Equal("First struck Bullet, Bullet struck First", yard.Heard);

            first.Node.Destroy();
            second.Node.Destroy();
            bullet.Position = new Vector3(start, 1, 0);
            bullet.Velocity = new Vector3(speed, 0, 0);
            Yard.Run(1);
            Assert.Equal("Wall struck Bullet, Bullet struck Wall", yard.Heard);
            Assert.InRange(bullet.Position.X, 11.8f, 12);

            // In its next life, it may strike the same thing in its first step.
            bullet.Node.IsOn = false;
            bullet.Node.IsOn = true;
            Assert.Equal(Vector3.Zero, bullet.Velocity);
            bullet.Velocity = new Vector3(speed, 0, 0);
            Yard.Step();
            Assert.Equal("Wall struck Bullet, Bullet struck Wall", yard.Heard);
        }
    }

    [Fact]
    public void ABulletThatFliesThroughMeetsEachOnce()
    {
        var yard = new Yard();
        for (var i = 0; i < 5; i++)
            yard.AddUnit(new Vector3(3 + i * 0.9f, 0, 0), $"{i}");
        var bullet = yard.AddBullet(new Vector3(0, 1, 0), 45);
        bullet.Node.Need<Collider>().IsTrigger = true; // it may change in flight
        Yard.Run(1);
        var heard = yard.Heard.Split(", ").Where(news => news.StartsWith("Bullet")).ToArray();
        Assert.Equal(Enumerable.Range(0, 5).Select(i => $"Bullet entered {i}"), heard.Where(news => news.Contains("entered")));
        Assert.Equal(5, heard.Count(news => news.Contains("left")));
    }

    [Fact]
    public void AnArrowThatIsMovedByHandStrikesAllTheSame()
    {
        var yard = new Yard();
        yard.AddUnit(new Vector3(4, 0, 0));
        var arrow = yard.AddBullet(new Vector3(0, 1, 0), 0);
        arrow.IsKinematic = true;
        Yard.Run(0.2f, () => arrow.MoveTo(arrow.Position + new Vector3(0.9f, 0, 0)));
        Assert.Equal("Unit struck Arrow, Arrow struck Unit".Replace("Arrow", "Bullet"), yard.Heard);
        Assert.Equal(9, arrow.Position.X, 0.01f);
    }

    [Fact]
    public void ABlowTellsWhereHowFastAndWhom()
    {
        var yard = new Yard();
        var unit = yard.AddUnit(new Vector3(5, 0, 0));
        var listener = new Listener();
        yard.AddBullet(new Vector3(0, 1, 0), 25).Node.Components.Add(listener);
        Yard.Run(0.5f);
        var blow = listener.Heard!.Value;
        Assert.Same(unit, blow.Body);
        Yard.Near(new Vector3(4.65f, 1, 0), blow.Point);
        Yard.Near(-Vector3.UnitX, blow.Normal);
        Yard.Near(new Vector3(-25, 0, 0), blow.Speed);
    }

    private sealed class Listener : Component, ICollided
    {
        public Collision? Heard { get; private set; }
        public void Struck(in Collision collision) => Heard = collision;
    }
}
