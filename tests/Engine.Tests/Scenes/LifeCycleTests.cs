using System.Runtime.CompilerServices;

namespace Engine.Tests;

public class LifeCycleTests : EngineTest
{
    private sealed class Witness : Component, IPhysicsStep, IFrameStep, ILateStep
    {
        public Action<Witness>? OnWake { get; init; }
        public Action<Witness>? OnStart { get; init; }
        public bool Steps { get; init; }

        private void Tell(string what) => Hear($"{Node.Name} {what}");
        protected override void Attach() => Tell("attach");
        protected override void Wake()
        {
            Tell("wake");
            OnWake?.Invoke(this);
        }
        protected override void Enable() => Tell("enable");
        protected override void Start()
        {
            Tell("start");
            OnStart?.Invoke(this);
        }
        protected override void Disable() => Tell("disable");
        protected override void Destroyed() => Tell("destroyed");
        public void PhysicsStep() { if (Steps) Tell("physics"); }
        public void FrameStep() { if (Steps) Tell("frame"); }
        public void LateStep() { if (Steps) Tell("late"); }
    }

    private sealed class BadGuest : IGuest
    {
        public bool Step(float seconds) => throw new InvalidOperationException("on purpose");
    }

    private static Template<Node> Family(Action<Witness>? onWake = null, Action<Witness>? onStart = null) => new("Test/Parent", () => new Node
    {
        Components = { new Witness { OnWake = onWake, OnStart = onStart, Steps = true } },
        Children = { new Node("Child") { Components = { new Witness() } } },
    });

    [Fact]
    public void ACopyWakesInTheCallAndStartsLater()
    {
        var node = Family().Create();
        Assert.Equal("Parent attach, Child attach, Parent wake, Child wake, Parent enable, Child enable", Heard);
        Frame();
        Assert.Equal("Parent start, Child start, Parent physics, Parent frame, Parent late", Heard);
        node.IsOn = false;
        Assert.Equal("Child disable, Parent disable", Heard);
        Frame();
        Assert.Equal("", Heard);
        node.IsOn = true;
        node.Destroy();
        Assert.False(node.Exists());
        Assert.False(node.Children[0].Exists());
        node.Destroy();
        Assert.Equal("Parent enable, Child enable", Heard);
        Frame();
        Assert.Equal("Child disable, Parent disable, Child destroyed, Parent destroyed", Heard);
    }

    [Fact]
    public void OneThatSwitchesItselfOffAsItWakesLeavesItsChildrenTheirWake()
    {
        Family(onWake: self => self.Node.IsOn = false).Create();
        Assert.Equal("Parent attach, Child attach, Parent wake, Child wake", Heard);
    }

    [Fact]
    public void UnderASwitchedOffParentNothingWakes()
    {
        var parent = new Node("Off") { IsOn = false };
        Scenes.Active.Add(parent);
        var node = Family().Create(parent);
        Frame();
        node.Destroy();
        Frame();
        Assert.Equal("", Heard);
    }

    [Fact]
    public void DestroyedInItsOwnStartItTakesNoStep()
    {
        Family(onStart: self => self.Node.Destroy()).Create();
        _ = Heard;
        Frame(2);
        Assert.Equal("Parent start, Child disable, Parent disable, Child destroyed, Parent destroyed", Heard);
    }

    [Fact]
    public void APooledNodeStartsAtItsFirstUseAndItsOldLifeEndsWithItsReturn()
    {
        var template = Family();
        Pool.WarmUp(template, 1);
        _ = Heard;
        Frame();
        Assert.Equal("", Heard);

        var first = Pool.Take(template, new Vector3(1, 2, 3));
        Held<Node> held = first;
        Frame();
        Assert.Equal("Parent enable, Child enable, Parent start, Child start, Parent physics, Parent frame, Parent late", Heard);
        Pool.Return(first);
        Assert.Null(held.Value);
        Assert.Equal(new Vector3(1, 2, 3), first.Position);
        Pool.Return(first);
        var second = Pool.Take(template, Vector3.Zero);
        Assert.Same(first, second);
        Assert.Null(held.Value);

        second.Destroy();
        Assert.NotSame(second, Pool.Take(template, Vector3.Zero));
    }

    [Fact]
    public void AFullPoolGivesOutItsOldestCopyAnew()
    {
        var template = Family();
        Pool.Limit(template, 2);
        var first = Pool.Take(template, Vector3.Zero);
        Pool.Take(template, Vector3.Zero);
        Assert.Same(first, Pool.Take(template, Vector3.One));
    }

    [Fact]
    public void ASceneLoadEndsInALaterFrameAndTheOldSceneGoesFirst()
    {
        var old = new SceneRecipe("Old", 0, () => [Family().Build()]);
        var next = new SceneRecipe("Next", 1, () => [new Node("New") { Components = { new Witness() } }]);
        Scenes.Load(old);
        Frame();
        _ = Heard;
        var load = Scenes.Load(next);
        Assert.False(load.IsDone);
        Frame();
        Assert.Equal("Child disable, Parent disable, Child destroyed, Parent destroyed, New attach, New wake, New enable, New start", Heard);
        Assert.Same(load.Scene, Scenes.Active);
    }

    /// <summary>It naps for a tenth of a second after each step, in frames of a fiftieth.</summary>
    private sealed class Sleeper : Component, IFrameStep
    {
        public int Steps { get; private set; }

        public void FrameStep()
        {
            Steps++;
            Nap(0.1f);
        }
    }

    [Theory]
    [InlineData("nothing", 3)]
    [InlineData("off and on", 4)]
    [InlineData("off", 1)]
    [InlineData("others gone", 3)] // those behind them move up on the list
    public void ANapEndsInTimeOrWhenSomethingHappens(string what, int steps)
    {
        var others = Enumerable.Range(0, 100).Select(static _ => new Node { Components = { new Sleeper() } }).ToArray();
        foreach (var other in others)
            Scenes.Active.Add(other);
        var sleeper = new Sleeper();
        Scenes.Active.Add(new Node { Components = { sleeper } });
        for (var frame = 0; frame < 14; frame++)
        {
            Frame();
            if (frame != 2)
                continue;
            if (what.StartsWith("off"))
                sleeper.Node.IsOn = false;
            if (what == "off and on")
                sleeper.Node.IsOn = true;
            if (what == "others gone")
                Array.ForEach(others, static other => other.Destroy());
        }
        Assert.Equal(steps, sleeper.Steps);
    }

    [Fact]
    public void AFailingStepIsLoggedAndTheOthersGoOn()
    {
        Scenes.Active.Add(new Node("Bad") { Components = { new Witness { OnStart = _ => throw new InvalidOperationException("on purpose") } } });
        Scenes.Active.Add(new Node("Good") { Components = { new Witness { Steps = true } } });
        var errors = Log.ErrorCount;
        Frame();
        Assert.Equal(errors + 1, Log.ErrorCount);
        Assert.EndsWith("Good physics, Good frame, Good late", Heard);
    }

    [Fact]
    public void AFailingCallConditionOrGuestDoesNotStopTheGame()
    {
        var witness = new Witness { Steps = true };
        Scenes.Active.Add(new Node("Good") { Components = { witness } });
        var routine = witness.Run(Ask());
        App.Post(static () => throw new InvalidOperationException("on purpose"));
        var errors = Log.ErrorCount;
        Frame();
        Assert.True(routine.IsDone);
        App.Hold(new BadGuest());
        Frame();
        _ = Heard;
        Frame();
        Assert.Equal((errors + 3, "Good physics, Good frame, Good late"), (Log.ErrorCount, Heard));

        static IEnumerator<Wait> Ask()
        {
            yield return Wait.Until(static () => throw new InvalidOperationException("on purpose"));
        }
    }

    [Fact]
    public void ARoutineEndsWithItsNodesSwitch()
    {
        var steps = 0;
        var witness = new Witness();
        Scenes.Active.Add(new Node { Components = { witness } });
        var routine = witness.Run(Count());
        Assert.Equal(1, steps);
        Frame(3);
        Assert.Equal(4, steps);
        witness.IsOn = false;
        Frame();
        Assert.Equal(5, steps);
        witness.Node.IsOn = false;
        Frame();
        Assert.Equal(5, steps);
        Assert.True(routine.IsDone);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                steps++;
                yield return Wait.Frame;
            }
        }
    }

    /// <summary>Neither a parent that never moves nor the simulation may keep what it knew about it.</summary>
    [Fact]
    public void NobodyKeepsWhatWasDestroyed()
    {
        var parent = new Node();
        Scenes.Active.Add(parent);
        var remains = LiveAndDie(parent);
        Frame(2);
        GC.Collect();
        Assert.False(remains.IsAlive);
        GC.KeepAlive(parent);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference LiveAndDie(Node parent)
        {
            var child = new Node { Components = { new Body(), new SphereCollider(1) } };
            child.SetParent(parent);
            Frame();
            Near(default, child.Position);
            child.Destroy();
            Near(default, child.Position);
            return new WeakReference(child);
        }
    }
}
