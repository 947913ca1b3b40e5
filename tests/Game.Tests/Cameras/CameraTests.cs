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
