namespace Content.Tests;

public class DragTests : InterfaceTest
{
    private static readonly Vector2 middle = View.CanvasSize / 2;

    private readonly List<Vector2> moves = [];
    private readonly DragController area = new() { usualSensor = new Vector2(2, 1) };

    public DragTests()
    {
        Scenes.Active.Add(new Node("Ground") { LocalPosition = new Vector3(0, -1, 0), Components = { new BoxCollider(new Vector3(100, 2, 100)) } });
        Scenes.Active.Add(new Node("Camera") { LocalPosition = new Vector3(0, 20, -20), LocalAngles = new Vector3(45, 0, 0), Components = { new Camera() } });
        Root.Children.Add(area);
        DragController.OnProcessDrag += (_, move) => moves.Add(move);
    }

    [Fact]
    public void MovesAreSharesOfTheScreenTimesTheSensitivity()
    {
        Drag(new Vector2(108, 0), new Vector2(108, 192), new Vector2(109, 192));
        Assert.Equal([new Vector2(0.01f, 0), new Vector2(0.2f, 0), new Vector2(0, 0.1f)], moves, Near); // the last one is too small to count
    }

    [Fact]
    public void UnderTheFingerTheyAreMetresOnTheGround()
    {
        DragController.UseUnderFingerDrag = true;
        Drag(new Vector2(0, 100), new Vector2(0, 300), new Vector2(100, 300));
        var sum = moves.Skip(1).Aggregate(Vector2.Zero, static (sum, move) => sum + move);
        var (from, to) = (OnGround(new Vector2(0, 100)), OnGround(new Vector2(100, 300)));
        Assert.Equal(to.X - from.X, sum.X, 0.01f);
        Assert.Equal(to.Z - from.Z, sum.Y, 0.01f);
    }

    private static bool Near(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < 0.001f;

    private static Vector3 OnGround(Vector2 fromMiddle)
    {
        Assert.True(Physics.Cast(Cameras.Main!.RayThrough((middle + fromMiddle) / View.CanvasSize), Layers.All, out var hit));
        return hit.Point;
    }

    private static void Drag(params Vector2[] places)
    {
        Touches.Press(1, middle);
        Frame();
        foreach (var place in places)
        {
            Touches.Move(1, middle + place);
            Frame();
        }
    }
}
