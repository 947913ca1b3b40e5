using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What one bone does: where it has gone and how it has turned, both from its rest.</summary>
public struct BonePose
{
    /// <summary>Metres at the figure's own size. For a hand or a foot, the way that it reaches out.</summary>
    public Vector3 At;

    public Quaternion Turn;

    /// <summary>For a hand: how firmly it keeps to what it holds, from 0 to 1.</summary>
    public float Hold;
}

/// <summary>What a figure does at one instant, bone by bone. Poses can be mixed; <see cref="Skeleton"/> makes bones of them.</summary>
[InlineArray(MostBones)]
public struct Pose
{
    public const int MostBones = 24;
    public const uint AllBones = uint.MaxValue;

    private BonePose first;

    /// <summary>Every bone at rest. An empty pose has no turns at all, and cannot be used.</summary>
    public static readonly Pose Rest = MakeRest();

    /// <summary>Goes towards another pose: 0 stays, 1 arrives. The mask has a bit for each bone that goes along.</summary>
    public void Mix(in Pose other, float share, int bones, uint mask = AllBones)
    {
        for (var i = 0; i < bones; i++)
        {
            if ((mask >> i & 1) == 0)
                continue;
            ref var own = ref this[i];
            ref readonly var goal = ref other[i];
            own.At += (goal.At - own.At) * share;
            own.Turn = Quaternion.Lerp(own.Turn, goal.Turn, share);
            own.Hold += (goal.Hold - own.Hold) * share;
        }
    }

    private static Pose MakeRest()
    {
        var rest = new Pose();
        for (var i = 0; i < MostBones; i++)
            rest[i].Turn = Quaternion.Identity;
        return rest;
    }
}
