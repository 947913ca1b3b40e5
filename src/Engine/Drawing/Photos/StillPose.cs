namespace Engine;

/// <summary>A figure in one moment of a move, for pictures.</summary>
public sealed class StillPose(Figure figure, Clip clip, float phase) : IPoser
{
    public void Pose(Span<Matrix4x4> bones)
    {
        var pose = Engine.Pose.Rest;
        clip.Shape(phase, ref pose);
        figure.Skeleton.Solve(pose, Quaternion.Identity, [], bones);
    }
}
