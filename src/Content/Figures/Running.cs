using static Content.Beat;
using static Content.Human;
using static Content.Resting;

namespace Content;

/// <summary>On the way. Hips and shoulders turn against each other, and the head keeps still.</summary>
internal static class Running
{
    public static void Forward(float phase, Carry carry, Gait gait, ref Pose pose)
    {
        Take(ref pose, carry, carry.Run);
        Legs(phase, gait, ref pose);
        var swing = Wave(phase, 0.25f - gait.Contact / 2);
        pose[Torso].Turn = Lean(gait.Lean, 8 * swing, -2 * swing);
        pose[Head].Turn = Lean(-0.7f * gait.Lean, -6 * swing);
        pose[Held].At += new Vector3(-0.02f * swing, 0.4f * (gait.Height(phase - 0.06f) + gait.Drop), 0);
        pose[Held].Turn *= Lean(0, carry.Swing * swing);
        if (carry.IsOneHanded)
            Reach(ref pose, ForearmL, new Vector3(-0.38f, 0.66f - 0.05f * swing, 0.05f - 0.27f * swing));
    }

    /// <summary>Away from the foe, upright, while it goes on aiming. The ground turns this clip backwards by itself.</summary>
    public static void Backward(float phase, Carry carry, Gait gait, ref Pose pose)
    {
        Forward(phase, carry, gait, ref pose);
        pose[Torso].Turn = Lean(-3, 4 * Wave(phase, 0.1f));
        pose[Head].Turn = Lean(3);
    }

    private static void Legs(float phase, Gait gait, ref Pose pose)
    {
        var swing = Wave(phase, 0.25f - gait.Contact / 2);
        var (right, rightPitch) = gait.Foot(phase);
        var (left, leftPitch) = gait.Foot(phase + 0.5f);
        pose[Hips].At = new Vector3(0.02f * swing, gait.Height(phase), 0.02f);
        pose[Hips].Turn = Lean(4, -12 * swing, 2.5f * swing);
        pose[FootR].At = right with { X = -0.03f };
        pose[FootR].Turn = Lean(rightPitch, 4);
        pose[FootL].At = left with { X = 0.03f };
        pose[FootL].Turn = Lean(leftPitch, -4);
    }
}
