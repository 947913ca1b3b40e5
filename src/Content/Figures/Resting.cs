using static Content.Beat;
using static Content.Human;

namespace Content;

/// <summary>What people do while nothing happens.</summary>
internal static class Resting
{
    /// <summary>Takes the weapon in one or both hands. Every move begins with it.</summary>
    public static void Take(ref Pose pose, Carry carry, Hold hold)
    {
        pose[Held].At = hold.At;
        pose[Held].Turn = hold.Turn;
        pose[ForearmR].Hold = 1;
        if (carry.IsOneHanded)
            Reach(ref pose, ForearmL, new Vector3(-0.36f, 0.52f, 0.06f));
        else
            pose[ForearmL].Hold = 1;
    }

    /// <summary>Lets go and reaches for a place, seen from the chest at rest.</summary>
    public static void Reach(ref Pose pose, int hand, Vector3 place, float share = 1)
    {
        pose[hand].At = place - (hand == ForearmR ? Wrist : Left(Wrist));
        pose[hand].Hold = 1 - share;
    }

    public static void Feet(ref Pose pose, Vector3 right, Vector3 left, float toesDown = 0)
    {
        pose[FootR].At = right;
        pose[FootL].At = left;
        pose[FootR].Turn = Lean(toesDown, 13);
        pose[FootL].Turn = Lean(toesDown, -13);
    }

    /// <summary>Breathes, shifts its weight and looks about.</summary>
    public static void Idle(float phase, Carry carry, ref Pose pose)
    {
        var breath = Wave(phase * 2);
        var weight = Wave(phase);
        Take(ref pose, carry, carry.Ease);
        pose[Hips].At = new Vector3(0.025f * weight, -0.025f + 0.008f * breath, 0);
        pose[Hips].Turn = Lean(0, 0, -2.5f * weight);
        pose[Torso].Turn = Lean(3 + 1.4f * breath, 4 * weight, 1.5f * weight);
        pose[Head].Turn = Lean(-2, 24 * (Ramp(phase, 0.1f, 0.2f) - 2 * Ramp(phase, 0.45f, 0.58f) + Ramp(phase, 0.85f, 0.95f)), -2 * weight);
        pose[Held].At.Y += 0.012f * breath;
        Feet(ref pose, new Vector3(0.03f, 0, -0.05f), new Vector3(-0.03f, 0, 0.07f));
    }

    /// <summary>Hugs itself and treads from one foot to the other.</summary>
    public static void Shiver(float phase, Carry carry, ref Pose pose)
    {
        Idle(phase, carry, ref pose);
        var shake = Wave(phase * 24) * (0.6f + 0.4f * Wave(phase * 2));
        pose[Hips].At = new Vector3(0.03f * Wave(phase * 4), -0.045f, 0);
        pose[Torso].Turn = Lean(13, 1.2f * shake, 1.0f * shake);
        pose[Head].Turn = Lean(8, 2 * shake);
        pose[Held].At += new Vector3(-0.02f, 0.04f, -0.03f);
        Feet(ref pose, new Vector3(0, 0.05f * MathF.Max(0, -Wave(phase * 4)), 0), new Vector3(0, 0.05f * MathF.Max(0, Wave(phase * 4)), 0));
    }

    /// <summary>Wipes the sweat off its brow with the left hand, now and then.</summary>
    public static void Sweat(float phase, Carry carry, ref Pose pose)
    {
        Idle(phase, carry, ref pose);
        var up = Ramp(phase, 0.55f, 0.65f) - Ramp(phase, 0.85f, 0.95f);
        if (up <= 0)
            return;
        var wipe = Wave(phase * 8);
        Reach(ref pose, ForearmL, Vector3.Lerp(new Vector3(-0.30f, 0.66f, 0.24f), new Vector3(-0.16f + 0.10f * wipe, 1.26f, 0.38f), up),
            carry.IsOneHanded ? 1 : up);
        pose[Head].Turn = Quaternion.Slerp(pose[Head].Turn, Lean(14, -6, 6), up);
        pose[Torso].Turn = Lean(3 - 6 * up);
    }

    /// <summary>Feet apart and knees bent, ready to fire.</summary>
    public static void Guard(float phase, Carry carry, ref Pose pose)
    {
        Take(ref pose, carry, carry.Aim);
        pose[Hips].At = new Vector3(0, -0.07f + 0.006f * Wave(phase), 0);
        pose[Hips].Turn = Lean(0, 16);
        pose[Torso].Turn = Lean(5, -carry.Aim.Yaw);
        pose[Head].Turn = Lean(-3, 0.9f * carry.Aim.Yaw);
        Feet(ref pose, new Vector3(0.06f, 0, -0.15f), new Vector3(-0.04f, 0, 0.16f));
    }
}
