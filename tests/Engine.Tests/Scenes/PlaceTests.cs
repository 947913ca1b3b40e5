namespace Engine.Tests;

public class PlaceTests : EngineTest
{
    [Fact]
    public void AxesAreLeftHanded()
    {
        var node = new Node { Angles = new Vector3(0, 90, 0) };
        Near(Vector3.UnitX, node.Forward); // a positive yaw turns +z towards +x
        node.Angles = new Vector3(30, 0, 0);
        Assert.True(node.Forward.Y < 0); // a positive pitch looks down
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(350, 180, 270)]
    [InlineData(0, 359, 0)]
    public void AnglesComeBack(float pitch, float yaw, float roll) =>
        Near(new Vector3(pitch, yaw, roll), new Node { Angles = new Vector3(pitch, yaw, roll) }.Angles);

    [Fact]
    public void ForwardCanBeSetAndNothingChangesNothing()
    {
        var way = Vector3.Normalize(new Vector3(1, -2, 3));
        var node = new Node { Forward = way };
        Near(way, node.Forward);
        node.Forward = Vector3.Zero;
        Near(way, node.Forward);
    }

    [Fact]
    public void WorldValuesFollowParentsAndANewParentKeepsThem()
    {
        var hand = new Node("Hand") { LocalPosition = new Vector3(1, 0, 0) };
        var body = new Node("Body")
        {
            LocalPosition = new Vector3(0, 0, 5), LocalAngles = new Vector3(0, 90, 0), LocalScale = new Vector3(2), Children = { hand },
        };
        Near(new Vector3(0, 0, 3), hand.Position);
        body.Position += Vector3.UnitY;
        Near(new Vector3(0, 1, 3), hand.Position);
        Near(new Vector3(0, 1, 4), body.ToWorldPoint(new Vector3(0.5f, 0, 0)));
        Near(new Vector3(0.5f, 0, 0), body.ToLocalPoint(new Vector3(0, 1, 4)));

        var other = new Node("Other") { LocalPosition = new Vector3(7, 7, 7), LocalAngles = new Vector3(20, 30, 40) };
        var forward = hand.Forward;
        hand.SetParent(other);
        Near(new Vector3(0, 1, 3), hand.Position);
        Near(forward, hand.Forward);
        Near(new Vector3(2), hand.WorldScale);
    }
}
