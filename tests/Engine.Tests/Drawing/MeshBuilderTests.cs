namespace Engine.Tests;

public class MeshBuilderTests
{
    public static TheoryData<string, Action<MeshBuilder>, float> Shapes => new()
    {
        { "box", static m => m.Box(Vector3.One, new Vector3(2, 1, 1), 0.02f), 2 },
        { "ball", static m => m.Ball(Vector3.Zero, 1, 4), 4.19f },
        { "drum", static m => m.Drum(Vector3.Zero, 1, 2, sides: 24), 6.28f },
        { "rod", static m => m.Rod(new Vector3(1, 2, 3), new Vector3(1, 5, 7), 0.5f, sides: 24), 3.93f },
        { "capsule", static m => m.Capsule(Vector3.Zero, new Vector3(0, 0, 2), 0.5f, sides: 24), 2.09f },
        { "slab", static m => m.Slab(Vector3.Zero, MeshBuilder.Disc(1, 24), 0.5f), 1.57f },
    };

    /// <summary>The volume under all triangles is only right if the shape is closed and every front looks outwards.</summary>
    [Theory]
    [MemberData(nameof(Shapes))]
    public void ShapesAreClosedAndLookOutwards(string shape, Action<MeshBuilder> build, float volume)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        Assert.True(MathF.Abs(Volume(mesh) / volume - 1) < 0.08f, $"The {shape} holds {Volume(mesh)}, not {volume}.");
        var before = Volume(mesh);
        Assert.True(mesh.Split(0.2f));
        Assert.Equal(before, Volume(mesh), 0.001f);

        var mirrored = new MeshBuilder();
        using (mirrored.Mirrored())
            mirrored.Append(mesh);
        Assert.Equal(before, Volume(mirrored), 0.001f);
    }

    private static float Volume(MeshBuilder mesh)
    {
        var sum = 0f;
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
            sum += Vector3.Dot(At(i), Vector3.Cross(At(i + 1), At(i + 2))) / 6;
        return sum;

        Vector3 At(int index) => mesh.Corners[mesh.Triangles[index]].Position;
    }
}
