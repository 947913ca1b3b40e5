/*
 * Checks how TouchManager turns the Pointers component off and on for those who block input, and
 * how TwoFingersDragController reports a pair of touches. Blocks are made through static methods,
 * while the manager itself lives on a node of the scene, so the tests also cover blockers that are
 * destroyed and blocks older than the manager.
 */
namespace Game.Tests;

public class TouchManagerTests
{
    private readonly Pointers pointers = new();

    public TouchManagerTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(new Node { Components = { pointers, new TouchManager() } });
    }

    [Fact]
    public void InputComesBackWhenAllWhoBlockedItHaveReleasedIt()
    {
        var one = new object();
        var other = new object();
        TouchManager.DisableInput(one);
        // Blocking twice counts once: a single release by the same object is enough.
        TouchManager.DisableInput(one);
        TouchManager.DisableInput(other);
        // A release by someone who holds no block changes nothing.
        TouchManager.EnableInput(new object());
        TouchManager.EnableInput(one);
        Assert.False(pointers.IsOn);
        TouchManager.EnableInput(other);
        Assert.True(pointers.IsOn);

        TouchManager.DisableInput(one);
        TouchManager.ForceEnableInput();
        // Its block is already gone, and the late release does no harm.
        TouchManager.EnableInput(one);
        Assert.True(pointers.IsOn);
    }

    [Fact]
    public void WhoIsGoneBlocksNoMore()
    {
        var window = new Node();
        Scenes.Active.Add(window);
        TouchManager.DisableInput(window);
        window.Destroy();
        // The block of a destroyed node is dropped when a frame runs.
        App.Frame(Clock.PhysicsStep);
        Assert.True(pointers.IsOn);
    }

    [Fact]
    public void ABlockFromBeforeTheManagerWokeIsForgotten()
    {
        TouchManager.DisableInput(this);
        // A second manager joins with the same pointers and starts with no blocks.
        Scenes.Active.Add(new Node { Components = { new TouchManager { mainEventSystem = pointers } } });
        Assert.True(pointers.IsOn);
    }

    [Fact]
    public void TwoFingersAreFollowed()
    {
        var heard = new List<string>();
        TwoFingersDragController.OnFingersDown += (one, other) => heard.Add($"down {one.X} {other.X}");
        TwoFingersDragController.OnFingersDrag += (_, other) => heard.Add($"drag {other.X}");
        TwoFingersDragController.OnFingersUp += () => heard.Add("up");
        Scenes.Active.Add(new Node { Components = { new TwoFingersDragController() } });
        Touches.Press(1, new Vector2(270, 0));
        App.Frame(0.02f);
        Touches.Press(2, new Vector2(540, 0));
        App.Frame(0.02f);
        Touches.Move(2, new Vector2(1080, 0));
        App.Frame(0.02f);
        Touches.Release(1, default);
        App.Frame(0.02f);
        App.Frame(0.02f);
        // Positions are parts of the screen's width: 270 is 0.25 and 540 is 0.5, so 1080 is 1. The
        // finger moved once but the drag is told twice, so a drag does not need new movement.
        Assert.Equal(["down 0.25 0.5", "drag 1", "drag 1", "up"], heard);
    }
}
