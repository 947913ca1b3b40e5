namespace Engine.Tests;

public class CameraTests : EngineTest
{
    private readonly Camera camera = new() { Near = 2, Far = 100 };

    public CameraTests() =>
        Scenes.Active.Add(new Node("Camera") { LocalPosition = new Vector3(3, 40, -30), LocalAngles = new Vector3(52, 10, 0), Components = { camera } });

    /// <summary>What OpenGL makes of a point: x, y and depth from −1 to 1.</summary>
    private Vector3 Drawn(Vector3 world)
    {
        var clip = Vector4.Transform(new Vector4(world, 1), camera.View * camera.Projection);
        return new Vector3(clip.X, clip.Y, clip.Z) / clip.W;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void MatricesPointsAndRaysAgree(float flatSize)
    {
        camera.FlatSize = flatSize;
        foreach (var point in new[] { new Vector3(4, 0, 1), new Vector3(-2, 1.5f, 6), new Vector3(9, 0, -3) })
        {
            var seen = camera.ToView(point);
            var drawn = Drawn(point);
            Assert.Equal(drawn.X, seen.X * 2 - 1, 1e-4f);
            Assert.Equal(drawn.Y, seen.Y * 2 - 1, 1e-4f);
            Assert.InRange(drawn.Z, -1, 1);
            var ray = camera.RayThrough(new Vector2(seen.X, seen.Y));
            var away = Vector3.Cross(point - ray.From, Vector3.Normalize(ray.Along)).Length();
            Assert.InRange(away, 0, 1e-3f);
            Assert.InRange(Vector3.Distance(point, camera.ToWorld(seen)), 0, 1e-3f);
        }
    }

    [Fact]
    public void RightIsRightUpIsUpAndDepthsRunFromNearToFar()
    {
        var node = camera.Node;
        var middle = camera.Node.Position + camera.Node.Forward * 50;
        Assert.True(Drawn(middle + node.Right).X > 0);
        Assert.True(Drawn(middle + node.Up).Y > 0);
        Assert.Equal(-1, Drawn(node.Position + node.Forward * camera.Near).Z, 1e-4f);
        Assert.Equal(1, Drawn(node.Position + node.Forward * camera.Far).Z, 1e-4f);
    }

    [Fact]
    public void WhatIsBesideThePictureIsNotOnTheScreenUnlessThereIsNoCamera()
    {
        var node = camera.Node;
        var beside = camera.Node.Position + camera.Node.Forward * 50 + camera.Node.Right * 9; // half the picture is 7.5 m wide there
        Assert.True(Cameras.IsOnScreen(node.Position + node.Forward * 50));
        Assert.False(Cameras.IsOnScreen(beside));
        camera.IsOn = false;
        Assert.True(Cameras.IsOnScreen(beside));
    }

    [Fact]
    public void TheMainCameraIsTheFirstOnTheScreen()
    {
        var above = new Camera { Order = 1 };
        var aside = new Camera { Order = -1, Target = new PictureTarget(200, 100) };
        Scenes.Active.Add(new Node { Components = { above, aside } });
        Assert.Equal([aside, camera, above], Cameras.All);
        Assert.Same(camera, Cameras.Main);
        camera.IsOn = false;
        Assert.Same(above, Cameras.Main);
        above.Node.Destroy();
        Assert.Null(Cameras.Main);
    }
}
