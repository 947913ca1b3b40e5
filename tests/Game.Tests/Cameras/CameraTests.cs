namespace Game.Tests;

public class CameraTests : DataTest
{
    private readonly CameraController cameras;
    private readonly VirtualCamera main = new(), boss = new() { IsOn = false };
    private readonly List<string> heard = [];

    public CameraTests()
    {
        var camera = new Camera();
        var brain = new CameraBrain { BlendSeconds = 0.5f };
        cameras = new CameraController { mainCamera = camera, brain = brain };
        Scenes.Active.Add(new Node { Components = { camera, brain, cameras } });
        Scenes.Active.Add(new Node { Components = { main } });
        Scenes.Active.Add(new Node { LocalPosition = new Vector3(10, 0, 0), Components = { boss } });
        cameras.SetMainVirtualCamera(main);
        Frame();
    }

    /// <summary>Whoever is photographed is seen whole, and as large as there is room.</summary>
    [Theory]
    [InlineData(-1, 0.3f, -0.8f, 0.4f, 3)]
    [InlineData(-0.5f, 1, -0.2f, 0.5f, 0.5f)]
    public void AGroupFillsItsPartOfThePicture(float left, float right, float bottom, float top, float depth)
    {
        var node = new Node { LocalPosition = new Vector3(3, 6, -9), LocalAngles = new Vector3(32, 20, 0) };
        var (seen, wish) = (new Camera { Lens = 40 }, new VirtualCamera { Lens = 40, IsOn = false });
        node.Components.Add(seen, wish);
        Scenes.Active.Add(node);
        Vector3[] points = [new(-2, 0, 0), new(2, 2, 0), new(0.5f, 0, depth), new(0, 2, depth)];

        node.Position = new PicturePart(left, right, bottom, top).FindPlace(wish, seen.Aspect, points, margin: 0, nearest: 1);
        var places = points.Select(point => seen.ToView(point) * 2 - Vector3.One).ToArray();
        var (low, high) = (places.Aggregate(Vector3.Min), places.Aggregate(Vector3.Max));
        Assert.InRange(low.X, left - 0.001f, right);
        Assert.InRange(high.X, left, right + 0.001f);
        Assert.InRange(low.Y, bottom - 0.001f, top);
        Assert.InRange(high.Y, bottom, top + 0.001f);
        Assert.True(high.X - low.X > right - left - 0.01f || high.Y - low.Y > top - bottom - 0.01f);
        node.Position = new PicturePart(left, right, bottom, top).FindPlace(wish, seen.Aspect, points, margin: 0, nearest: 50);
        Assert.Equal(50, points.Min(point => seen.ToView(point).Z), 0.01f);
    }

    [Fact]
    public void WhoWaitsForAChangeHearsOnceWhenItIsComplete()
    {
        CameraController.AddCameraChangedCallback(() => heard.Add("changed"));
        Frame(3);
        Assert.Empty(heard);
        cameras.SetBossVirtualCamera(boss, isNeedChangeTarget: false);
        cameras.SetBossFightEnabled(true);
        CameraController.AddCameraBlendingCallback(() => heard.Add("blends"));
        Frame(20);
        Assert.Equal(["blends"], heard.Distinct());
        Frame(20);
        cameras.SetBossFightEnabled(false);
        Frame(40);
        Assert.Single(heard, "changed");
    }

    [Fact]
    public void AfterALossTheViewStaysWhereItIs()
    {
        cameras.SetBossVirtualCamera(boss, isNeedChangeTarget: false);
        cameras.CanChangeCamera = false;
        cameras.SetMainVirtualCamera(new VirtualCamera());
        Assert.Equal(main, cameras.CurrentActiveVirtualCamera);
    }

    [Fact]
    public void OnlyTheLastOfTwoShakesEndsThem()
    {
        cameras.ShakeCurrentCamera(0.2f, 1);
        Frame(5);
        cameras.ShakeCurrentCamera(0.4f, 2);
        Frame(15);
        Assert.Equal(2, main.Shake);
        Frame(10);
        Assert.Equal(0, main.Shake);
    }

    [Theory]
    [InlineData(0, 10, 0, true)]
    [InlineData(0, -10, 0, false)]
    [InlineData(1.6f, 10, 0, false)]
    [InlineData(1.6f, 10, 0.1f, true)]
    public void WhatLiesBesideThePictureCountsOnlyWithAMargin(float x, float z, float margin, bool isInside) =>
        Assert.Equal(isInside, cameras.IsInCameraBounds(new Vector3(x, 0, z), new Vector2(margin)));
}
