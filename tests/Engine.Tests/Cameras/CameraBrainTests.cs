namespace Engine.Tests;

public class CameraBrainTests : EngineTest
{
    private readonly Camera camera = new();
    private readonly CameraBrain brain = new();

    public CameraBrainTests()
    {
        Scenes.Active.Add(new Node("Camera") { Components = { camera, brain } });
        brain.Changed += active => Hear(active.Node.Name);
    }

    private static VirtualCamera Wish(string name, float x, int priority = 0)
    {
        var wish = new VirtualCamera { Priority = priority, Lens = 30 + x };
        Scenes.Active.Add(new Node(name) { LocalPosition = new Vector3(x, 0, 0), Components = { wish } });
        return wish;
    }

    [Fact]
    public void TheHighestPriorityWinsThenTheLastSwitchedOnAndWhoGoesHandsOver()
    {
        var plain = Wish("Plain", 1);
        var high = Wish("High", 2, priority: 5);
        var late = Wish("Late", 3);
        Frame();
        Assert.Same(high, brain.Active);
        high.IsOn = false;
        Frame();
        Assert.Same(late, brain.Active);
        plain.Node.IsOn = false;
        plain.Node.IsOn = true;
        Frame();
        Assert.Same(plain, brain.Active);
        plain.Node.Destroy();
        Frame();
        Assert.Same(late, brain.Active);
        Assert.Equal("High, Late, Plain, Late", Heard);
    }

    [Fact]
    public void TheFirstViewIsACutAndOnePressThatChangesTwoCamerasBlendsOnce()
    {
        var first = Wish("First", 10);
        Frame();
        Assert.False(brain.IsBlending);
        Assert.Equal(10, camera.Node.Position.X);
        var (second, third) = (Wish("Second", 20), Wish("Third", 30));
        first.IsOn = second.IsOn = false;
        Frame();
        Assert.Equal("First, Third", Heard);
        Assert.True(brain.IsBlending);
        Frame(19);
        Assert.Equal(20, camera.Node.Position.X, 0.01f); // half-way after 0.4 s
        Assert.Equal(50, camera.Lens, 0.01f);
        Frame(21);
        Assert.False(brain.IsBlending);
        Assert.Equal(30, camera.Node.Position.X);
    }

    [Fact]
    public void ABlendThatIsInterruptedGoesOnFromWhereItIs()
    {
        var low = Wish("Low", 0);
        Frame();
        var high = Wish("High", 10);
        Frame(20);
        var before = camera.Node.Position.X;
        high.IsOn = false;
        Frame();
        Assert.Equal(before, camera.Node.Position.X, 0.1f);
        Frame(40);
        Assert.Same(low, brain.Active);
        Assert.Equal(0, camera.Node.Position.X);
    }

    /// <param name="turnsByItself">else it was turned there once, and says how far it looks</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FromOneSideToTheOtherItSwingsRoundWhatBothLookAt(bool turnsByItself)
    {
        var squad = new Node("Squad");
        Scenes.Active.Add(squad);
        var battle = Wish("Battle", 0);
        battle.Node.Position = new Vector3(0, 30, -25);
        battle.LookAt = squad;
        Frame();
        var win = Wish("Win", 0);
        win.Node.Position = new Vector3(1, 5, 16);
        if (turnsByItself)
            win.LookAt = squad;
        else
            (win.Node.Forward, win.Reach) = (-win.Node.Position, win.Node.Position.Length());
        for (var frames = 0; frames < 39; frames++)
        {
            Frame();
            var way = Vector3.Normalize(-camera.Node.Position);
            Assert.InRange(Vector3.Dot(way, camera.Node.Forward), 0.999f, 1.001f);
            Assert.InRange(camera.Node.Position.Length(), 16, 40);
        }
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 10)]
    public void WhileTheGameStandsItBlendsOnlyIfToldTo(bool ignores, float x)
    {
        brain.IgnoresTimeScale = ignores;
        Wish("Old", 0);
        Frame();
        Wish("New", 10);
        Clock.TimeScale = 0;
        Frame(41);
        Assert.Equal(x, camera.Node.Position.X);
    }

    [Fact]
    public void ItFollowsFromItsOffsetAndLooksAtItsTarget()
    {
        var squad = new Node("Squad") { LocalPosition = new Vector3(5, 0, 5) };
        Scenes.Active.Add(squad);
        var wish = Wish("Battle", 0);
        wish.Follow = squad;
        wish.LookAt = squad;
        wish.Offset = VirtualCamera.Above(52, 42);
        Frame();
        Assert.Equal(52, camera.Node.Angles.X, 0.01f);
        Assert.Equal(42, Vector3.Distance(camera.Node.Position, squad.Position), 0.01f);
        squad.Position += Vector3.UnitX * 3;
        Frame();
        Assert.Equal(52, camera.Node.Angles.X, 0.01f); // trailing behind it does not turn
        Assert.InRange(camera.Node.Position.X, 5.1f, 7.9f);
        Frame(100);
        Assert.Equal(8, camera.Node.Position.X, 0.01f);
        squad.Destroy();
        Frame();
        Assert.Equal(8, camera.Node.Position.X, 0.01f);
    }

    [Fact]
    public void AShakeTurnsTheViewAndEndsAtOnce()
    {
        var wish = Wish("Battle", 0);
        Frame();
        var still = camera.Node.Rotation;
        wish.Shake = 3;
        Frame();
        Assert.NotEqual(still, camera.Node.Rotation);
        wish.Shake = 0;
        Frame();
        Assert.Equal(still, camera.Node.Rotation);
    }
}
