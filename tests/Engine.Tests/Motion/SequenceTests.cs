namespace Engine.Tests;

public class SequenceTests : EngineTest
{
    private readonly Node node = new("Mover");

    public SequenceTests() => Scenes.Active.Add(node);

    /// <summary>0.1 s to the right with growing, 0.1 s of rest, a call, 0.1 s up.</summary>
    private Sequence Walk() => Tweens.Sequence()
        .Append(node.MoveXTo(1, 0.1f).OnDone(Tell("right")))
        .Join(node.ScaleTo(2, 0.06f))
        .Interval(0.1f)
        .Call(Tell("call"))
        .Append(node.MoveYTo(1, 0.1f).OnDone(Tell("up")))
        .OnDone(Tell("done"));

    [Fact]
    public void PartsRunAlongOneLineOfTime()
    {
        Tween walk = Walk();
        Assert.Equal(0.3f, walk.Length, 1e-5f);
        Frame(3);
        Assert.Equal(0.6f, node.Position.X, 0.01f);
        Assert.Equal(2, node.LocalScale.X, 0.01f);
        Frame(2);
        Assert.Equal("right", Heard);
        Frame(4);
        Assert.Equal("", Heard);
        Frame();
        Assert.Equal("call", Heard);
        Frame(5);
        Assert.Equal("up, done", Heard);
        Assert.Equal(new Vector3(1, 1, 0), node.Position);
        Assert.False(walk.IsActive);
    }

    [Fact]
    public void ALongFrameLeavesNothingOut()
    {
        Tweens.Sequence().Call(Tell("first")).Append(node.MoveXTo(5, 0.03f)).Call(Tell("second")).Append(node.MoveXTo(7, 0.03f)).Call(Tell("third"));
        App.Frame(0.1f);
        Assert.Equal("first, second, third", Heard);
        Assert.Equal(7, node.Position.X);
    }

    [Theory]
    [InlineData(TweenCalls.None, "")]
    [InlineData(TweenCalls.Own, "done")]
    [InlineData(TweenCalls.All, "right, call, up, done")]
    public void CompletingCallsWhomItIsTold(TweenCalls calls, string expected)
    {
        ((Tween)Walk()).Complete(calls);
        Assert.Equal(expected, Heard);
        Assert.Equal(new Vector3(1, 1, 0), node.Position);
    }

    [Fact]
    public void EaseAndDelayCountForTheWholeAndASwingTellsNobodyTwice()
    {
        Walk().SetEase(Curve.Through((0, 0), (0.5f, 1.2f), (0.7f, 0.8f), (1, 1))).SetDelay(0.1f);
        Frame(5);
        Assert.Equal(0, node.Position.X);
        Frame(15);
        Assert.Equal("right, call, up, done", Heard);
        Assert.Equal(new Vector3(1, 1, 0), node.Position);
    }

    [Theory]
    [InlineData(Loop.StartOver, "right, call, up, right, call, up, done", 1)]
    [InlineData(Loop.BackAndForth, "right, call, up, done", 0)]
    public void ItsRoundsRepeatItsParts(Loop loop, string expected, float end)
    {
        Walk().SetLoops(2, loop);
        Frame(30);
        Assert.Equal(expected, Heard);
        Assert.Equal(new Vector3(end, end, 0), node.Position);
        Assert.Equal(1 + end, node.LocalScale.X);
    }

    [Fact]
    public void AKeptOneRunsAgainFromTheFirstStart()
    {
        Tween walk = Walk().Keep();
        Frame(15);
        _ = Heard;
        walk.Restart();
        Assert.Equal(Vector3.Zero, node.Position);
        Frame(15);
        Assert.Equal("right, call, up, done", Heard);
        walk.Kill();
        Assert.False(walk.IsActive);
    }

    [Fact]
    public void ACallThatKillsItEndsItThere()
    {
        var walk = default(Tween);
        walk = Tweens.Sequence().Call(() => walk.Kill()).Call(Tell("never")).OnDone(Tell("never"));
        Frame(2);
        Assert.Equal("", Heard);
    }

    [Fact]
    public void OnePartThatNeverEndsIsRefused() =>
        Assert.Throws<InvalidOperationException>(() => Tweens.Sequence().Append(node.MoveXTo(1, 1).SetLoops(Tweens.Endless)));
}
