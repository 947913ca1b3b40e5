namespace Engine.Tests;

public class ModelTests : EngineTest
{
    private static readonly Paint red = 0xE2382F, blue = 0x2E86F0;

    private readonly Model figure = new("Figure", static m => m
        .On(0).Use(red).Box(new Vector3(0, 0.5f, 0), new Vector3(1, 1, 1), 0.02f)
        .On(1).Use(blue).Ball(new Vector3(0, 1.6f, 0), 0.6f, 4)) { Bones = 2 };

    [Theory]
    [InlineData(Detail.Good, 0.012f)]
    [InlineData(Detail.Coarse, 0.045f)]
    [InlineData(Detail.Shadow, 0.035f)]
    [InlineData(Detail.RoughShadow, 0.1f)]
    public void CoarserMeshesKeepTheSurface(Detail detail, float most)
    {
        var (fine, coarse) = (figure.MeshIn(Detail.Fine), figure.MeshIn(detail));
        Assert.InRange(coarse.Indices.Length, 1, fine.Indices.Length / 2);
        foreach (var vertex in coarse.Vertices)
        {
            var isBall = vertex.Bone == 1;
            Assert.True(detail >= Detail.Shadow || isBall == vertex.Blue > vertex.Red, "Paint ran from one shape to the other.");
            var off = isBall ? Vector3.Distance(vertex.Position, new Vector3(0, 1.6f, 0)) - 0.6f : 0;
            Assert.InRange(MathF.Abs(off), 0, 0.01f);
        }
        foreach (var (was, now) in new[] { (fine.Low, coarse.Low), (fine.High, coarse.High) })
            Assert.InRange(Vector3.Distance(was, now), 0, most * 2);
        for (var i = 0; i < coarse.Indices.Length; i += 3)
            Assert.True(LooksOutwards(coarse, i), $"Triangle {i / 3} shows its back.");
    }

    /// <summary>A rope is thinner than a coarse mesh may be wrong.</summary>
    [Theory]
    [InlineData(Detail.Fair)]
    [InlineData(Detail.Coarse)]
    public void ThinLinesStayInCoarserMeshes(Detail detail)
    {
        Vector3[] way = [new(3.4f, 0, -4.4f), new(2.6f, 0, -4.1f), new(2.9f, 0, -3.2f), new(1.7f, 0, -2.9f), new(1.2f, 0.2f, -1.8f)];
        var rope = new Model("Rope", m => m.Use(red).Tube(way, 0.035f, 5));
        Assert.All(way, bend => Assert.Contains(rope.MeshIn(detail).Vertices, vertex => Vector3.Distance(vertex.Position, bend) < 0.1f));
    }

    [Fact]
    public void OnlyWhatIsOnAndPresentIsDrawn()
    {
        var view = new ModelView { Model = figure };
        var node = new Node("Copy") { IsOn = false, Components = { view } };
        Scenes.Active.Add(node);
        Assert.Empty(figure.Views);

        node.IsOn = true;
        var other = new ModelView { Model = figure };
        Scenes.Active.Add(new Node("Other") { Components = { other } });
        Assert.Equal([view, other], figure.Views);

        var car = new Model("Car", static m => m.Box(Vector3.Zero, Vector3.One));
        view.Model = car;
        Assert.Equal([other], figure.Views);
        Assert.Equal([view], car.Views);

        node.Destroy();
        Assert.Empty(car.Views);
        Assert.DoesNotContain(car, Crowds.Models);
    }

    /// <summary>Both shapes are convex, so their middle lies behind every triangle.</summary>
    private static bool LooksOutwards(MeshData mesh, int first)
    {
        var a = mesh.Vertices[mesh.Indices[first]];
        var b = mesh.Vertices[mesh.Indices[first + 1]];
        var c = mesh.Vertices[mesh.Indices[first + 2]];
        var middle = new Vector3(0, a.Bone == 1 ? 1.6f : 0.5f, 0);
        return Vector3.Dot(Vector3.Cross(b.Position - a.Position, c.Position - a.Position), a.Position - middle) > 0;
    }
}
