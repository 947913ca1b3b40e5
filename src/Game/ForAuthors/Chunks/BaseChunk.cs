namespace Game;

/// <summary>A piece of ground that is laid next to others.</summary>
public class BaseChunk : Component
{
    public ModelView? groundMeshFilter;

    /// <summary>Corners of the ground in the world, seen from above. They count only when they are not found by themselves.</summary>
    public Vector3 leftDownPosition, rightUpPosition;

    /// <summary>The corners are those of the ground's mesh, wherever the piece lies.</summary>
    public bool isAutoBorders = true;
    public ChunkType chunkType;

    public ChunkType ChunkType => chunkType;
    public ModelView? GroundMeshFilter => groundMeshFilter;
    public Vector3 LeftDownPosition => HasOwnBorders ? CornerAt(groundMeshFilter!.Model.Bounds.Low) : leftDownPosition;
    public Vector3 RightUpPosition => HasOwnBorders ? CornerAt(groundMeshFilter!.Model.Bounds.High) : rightUpPosition;

    private bool HasOwnBorders => isAutoBorders && groundMeshFilter is not null;

    public void ForceOverrideChunkType(ChunkType type) => chunkType = type;

    private Vector3 CornerAt(Vector3 corner)
    {
        var ground = groundMeshFilter!.Node;
        return (ground.Position + corner * ground.WorldScale) with { Y = 0 };
    }
}
