namespace Game;

/// <summary>Lays pieces of ground in a row, exchanges single ones, and can make one piece of them all. The game's levels are plans.</summary>
public sealed class LevelByChunkGenerator : Component
{
    private const float GroundThickness = 1;

    /// <summary>The row begins here, and hangs below this node.</summary>
    public required Node chunksTransform;
    public bool isNeedDestroyAfterReset = true;
    public bool isNeedCombineMesh;

    /// <summary>The combined ground can be stood on.</summary>
    public bool isNeedAddMeshCollider;

    /// <summary>Where the next piece lies: told the place so far, the piece, and the one before it, if any.</summary>
    public delegate Vector3 PlacementRule<in T>(Vector3 position, T chunk, T? previous) where T : BaseChunk;

    /// <summary>The first and the last piece stand at the end of the list, when they are no pieces like the others.</summary>
    public List<BaseChunk> ActiveChunks { get; } = [];

    /// <summary>Those of the pieces between them, by their places in <see cref="ActiveChunks"/>.</summary>
    public List<ITemplate<BaseChunk>> ActiveChunksPrefabs { get; } = [];

    /// <summary>Corners of the whole row, seen from above.</summary>
    public Vector3 GroundLeftDownPosition { get; set; }
    public Vector3 GroundRightUpPosition { get; set; }

    public Node? ResultGround { get; private set; }

    public List<T> GenerateChunks<T>(IReadOnlyList<ITemplate<T>> templates, PlacementRule<T> rule, bool withEndChunk, bool withStartChunk) where T : BaseChunk
    {
        var (first, end) = (withStartChunk ? 1 : 0, templates.Count - (withEndChunk ? 1 : 0));
        var position = chunksTransform.Position;
        var chunks = new List<T>();
        foreach (var template in templates)
        {
            var chunk = template.Create(chunksTransform);
            position = rule(position, chunk, chunks.LastOrDefault());
            chunk.Node.Position = position;
            chunks.Add(chunk);
        }
        ActiveChunksPrefabs.Clear();
        ActiveChunksPrefabs.AddRange(templates.Take(end).Skip(first));
        ActiveChunks.AddRange(chunks.Where((_, i) => i >= first && i < end));
        ActiveChunks.AddRange(chunks.Where((_, i) => i < first || i >= end));
        if (chunks is [{ GroundMeshFilter: not null }, ..])
            GroundLeftDownPosition = chunks[0].LeftDownPosition;
        if (chunks is [.., { GroundMeshFilter: not null }])
            GroundRightUpPosition = chunks[^1].RightUpPosition;
        if (isNeedCombineMesh)
            ResultGround = Combine([.. chunks.Select(static chunk => chunk.GroundMeshFilter).OfType<ModelView>()]);
        return chunks;
    }

    /// <summary>Puts a fresh copy in place of a piece that is neither the first nor the last one.</summary>
    public BaseChunk ResetChunk(int index)
    {
        var place = ActiveChunks[index].Node.Position;
        ActiveChunks[index].Node.Destroy();
        return ActiveChunks[index] = ActiveChunksPrefabs[index].Create(place, Quaternion.Identity, Node);
    }

    public void ResetGenerator()
    {
        if (isNeedDestroyAfterReset)
        {
            foreach (var chunk in ActiveChunks)
                chunk.Node.Destroy();
            ActiveChunks.Clear();
        }
        ResultGround?.Destroy();
    }

    private Node Combine(List<ModelView> grounds)
    {
        var layer = grounds[0].Node.Layer;
        var model = MeshCombiner.CombineMeshes(grounds, isNeedDestroy: false, "ResultGround");
        var result = new Node("ResultGround") { Layer = layer, Components = { new ModelView { Model = model } } };
        if (isNeedAddMeshCollider)
        {
            var (low, high) = model.Bounds;
            result.Components.Add(new BoxCollider(high.X - low.X, GroundThickness, high.Z - low.Z)
            {
                Centre = new Vector3((low.X + high.X) / 2, high.Y - GroundThickness / 2, (low.Z + high.Z) / 2),
            });
        }
        Node.Children.Add(result);
        result.WorldScale = Vector3.One;
        result.Rotation = Quaternion.Identity;
        result.Position = Vector3.Zero;
        return result;
    }
}
