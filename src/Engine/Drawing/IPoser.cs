namespace Engine;

/// <summary>Gives a model's bones their places. Asked only for copies that are in the picture.</summary>
public interface IPoser
{
    /// <summary>One matrix for each bone, relative to the node. They come in with no turn and no shift.</summary>
    void Pose(Span<Matrix4x4> bones);
}
