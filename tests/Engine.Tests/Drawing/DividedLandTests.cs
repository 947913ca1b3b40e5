namespace Engine.Tests;

public class DividedLandTests
{
    /// <summary>Or there would be holes in the ground at the rims of a picture.</summary>
    [Fact]
    public void EveryTriangleLiesInOnePlot()
    {
        var land = new MeshData(new MeshBuilder().Use(0xFFFFFF).Box(new Vector3(5, 0, -3), new Vector3(40, 1, 30), 0.2f).Shade(fine: 2));
        var divided = new DividedLand(land);
        Assert.True(divided.Plots.Length > 20);
        Assert.Equal(Triangles(land), Triangles(divided.Mesh));
        var next = 0;
        foreach (var plot in divided.Plots)
        {
            Assert.Equal(next, plot.FirstIndex);
            next += plot.Count;
            Assert.All(divided.Mesh.Indices[plot.FirstIndex..next],
                index => Assert.InRange(Vector3.Distance(divided.Mesh.Vertices[index].Position, plot.Middle), 0, plot.Radius + 0.001f));
        }
        Assert.Equal(land.Indices.Length, next);
    }

    /// <summary>But a triangle that only begins there is seen.</summary>
    [Fact]
    public void WhatLiesTooDeepIsLeftOut()
    {
        var slope = new MeshData(new MeshBuilder().Use(0xFFFFFF).Cloth(4, 1, static (across, along) => new Vector3(across, -across, along) * 4));
        Assert.Equal(slope.Indices.Length / 2, new DividedLand(slope, lowest: -1.5f).Mesh.Indices.Length);
    }

    private static IEnumerable<(int, int, int)> Triangles(MeshData mesh) => mesh.Indices.Chunk(3).Select(static t => (t[0], t[1], t[2])).Order();
}
