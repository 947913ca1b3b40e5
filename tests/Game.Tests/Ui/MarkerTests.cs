namespace Game.Tests;

public class MarkerTests : UiTest
{
    private static readonly Template<Node> down = new("Tests/Down", () => new Node()), ahead = new("Tests/Ahead", () => new Node());

    private readonly MarkersManager markers = new() { defaultStaticArrowPrefab = down, defaultDirectionArrowPrefab = ahead };
    private readonly Node near = new("Near") { LocalPosition = new Vector3(0, 0, 20) }, far = new("Far") { LocalPosition = new Vector3(0, 0, -20) };

    public MarkerTests()
    {
        foreach (var node in new[] { near, far, new("Camera") { Components = { new Camera() } }, new("Markers") { Components = { markers } } })
            Scenes.Active.Add(node);
    }

    [Fact]
    public void OnlyTheMostImportantOfThoseThatWantArrowsGetThem()
    {
        markers.RegisterMarkersUser("towers", 10);
        markers.RegisterMarkersUser("gates", 100);
        markers.RegisterMarkersUser("gates, too", 100);
        markers.RegisterMarkersUser("always", -5, showAlways: true);
        foreach (var user in new[] { "towers", "gates", "gates, too", "always" })
            Assert.True(markers.TrySetArrowState(user, near, true, true));
        Assert.Equal("Down Down Down", Shown());
        markers.TrySetArrowState("gates", near, false, false);
        markers.TrySetArrowState("gates, too", near, false, false);
        Assert.Equal("Down Down", Shown());
        markers.UnregisterMarkersUser("towers");
        Assert.Equal("Down", Shown());
        Assert.False(markers.TrySetArrowState("towers", near, true, true));
    }

    [Fact]
    public void ATargetOutOfViewGetsAnArrowBesideTheSquadUntilItIsGone()
    {
        markers.RegisterMarkersUser("base", 20);
        markers.TrySetArrowState("base", far, true, true);
        Assert.Equal("Ahead", Shown());
        var arrow = markers.Node.Children.First(child => child.IsOn);
        Assert.Equal(new Vector3(0, 0.05f, 0.7f), arrow.Position);
        Assert.True(arrow.Forward.Z < -0.99f);
        far.LocalPosition = near.LocalPosition;
        Assert.Equal("Down", Shown());
        far.Destroy();
        Assert.Equal("", Shown());
        Assert.Empty(markers.Node.Children);
    }

    /// <summary>When all have grown and shrunk.</summary>
    private string Shown()
    {
        Pass(0.6f);
        return string.Join(" ", markers.Node.Children.Where(child => child.IsOn && child.LocalScale == Vector3.One).Select(child => child.Name));
    }
}
