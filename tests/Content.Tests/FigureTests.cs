namespace Content.Tests;

public class FigureTests
{
    private static readonly IReadOnlyList<Figure> figures = All();

    private static IReadOnlyList<Figure> All()
    {
        AllContent.Register();
        return [.. Assets.All<Figure>()];
    }

    [Fact]
    public void EveryMoveOfEveryFigureKeepsItsBonesTogether()
    {
        foreach (var figure in figures)
        {
            var bones = new Matrix4x4[figure.Skeleton.Bones.Length];
            Assert.All(figure.Skins, skin => Assert.Equal(bones.Length, skin.Bones));
            foreach (var clip in figure.Moves.Clips)
            {
                for (var step = 0; step <= 12; step++)
                {
                    var pose = Pose.Rest;
                    clip.Shape(step / 12f, ref pose);
                    figure.Skeleton.Solve(pose, Quaternion.Identity, default, bones);
                    Assert.All(bones, bone => Assert.True(MathF.Abs(bone.GetDeterminant() - 1) < 0.01f && bone.Translation.Length() < 20, $"{figure}, {clip.Name} at {step / 12f}: {bone}"));
                }
            }
        }
    }

    /// <summary>Who runs must hold a foot still on the ground while the body passes over it.</summary>
    [Fact]
    public void FeetDoNotSlide()
    {
        foreach (var figure in figures.Where(static figure => figure.Skeleton.Limbs is [_, _, { Foot: >= 0 }, ..]))
        {
            foreach (var clip in figure.Moves.Clips.Where(static clip => clip.Name == "Run"))
            {
                var (early, late) = (FootAt(0.06f), FootAt(0.16f));
                Assert.Equal(0.1f * clip.Stride, early - late, 0.02f * figure.Skeleton.Size);

                float FootAt(float phase)
                {
                    var bones = new Matrix4x4[figure.Skeleton.Bones.Length];
                    var pose = Pose.Rest;
                    clip.Shape(phase, ref pose);
                    figure.Skeleton.Solve(pose, Quaternion.Identity, default, bones);
                    return Vector3.Transform(figure.Skeleton.Limbs[2].End * figure.Skeleton.Size, bones[figure.Skeleton.Limbs[2].Foot]).Z;
                }
            }
        }
    }
}
