namespace Game.Tests;

public class ChunkTests : DataTest
{
    private const float Length = 4;

    private static readonly Model ground = new("Tests/Ground", static m => m.Box(Vector3.Zero, new Vector3(2, 1, Length), 0.1f));
    private static readonly ITemplate<BaseChunk>[] templates = [.. "ABCD".Select(static name => new Template<BaseChunk>($"Tests/{name}", static () =>
    {
        var view = new ModelView { Model = ground };
        return new Node { Components = { view, new BaseChunk { groundMeshFilter = view } } };
    }))];

    private readonly LevelByChunkGenerator generator = new() { chunksTransform = new Node(), isNeedCombineMesh = true, isNeedAddMeshCollider = true };

    private string Row => string.Concat(generator.ActiveChunks.Select(static chunk => chunk.Node.Name));

    public ChunkTests() => Scenes.Active.Add(new Node { Components = { generator }, Children = { generator.chunksTransform } });

    [Fact]
    public void PiecesBetweenTheFirstAndTheLastCanBeExchanged()
    {
        generator.GenerateChunks(templates, NextInLine, withEndChunk: true, withStartChunk: true);
        Assert.Equal(("BCAD", 2), (Row, generator.ActiveChunksPrefabs.Count));
        Assert.Equal((-2f, 3.5f * Length), (generator.GroundLeftDownPosition.Z, generator.GroundRightUpPosition.Z));
        var old = generator.ActiveChunks[1];
        var place = generator.ActiveChunks[1].Node.Position;
        Assert.Equal((place, "BCAD", false), (generator.ResetChunk(1).Node.Position, Row, old.Exists()));
        Frame();
        Assert.True(Physics.Cast(Ray.Towards(new Vector3(0, 5, 12), -Vector3.UnitY, 9), Layers.All, out _));
        generator.ResetGenerator();
        Assert.Equal(("", false), (Row, generator.ResultGround.Exists()));
    }

    [Fact]
    public void ARowOfOnePieceHasBothCorners()
    {
        generator.GenerateChunks(templates[..1], NextInLine, withEndChunk: false, withStartChunk: false);
        Assert.Equal((new Vector3(-1, 0, -2), new Vector3(1, 0, 2)), (generator.GroundLeftDownPosition, generator.GroundRightUpPosition));
    }

    private static Vector3 NextInLine(Vector3 position, BaseChunk chunk, BaseChunk? previous) =>
        previous is null ? position : position + Vector3.UnitZ * Length;
}
