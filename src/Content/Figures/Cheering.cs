using static Content.Beat;
using static Content.Human;
using static Content.Resting;

namespace Content;

/// <summary>The battle is won.</summary>
internal static class Cheering
{
    /// <summary>Jumps with the weapon in the air.</summary>
    public static void Jump(float phase, Carry carry, ref Pose pose)
    {
        var hop = MathF.Max(0, Wave(phase * 2));
        var crouch = MathF.Max(0, -Wave(phase * 2));
        var pump = 0.5f + 0.5f * Wave(phase * 2, 0.1f);
        Take(ref pose, carry, new Hold(new Vector3(0.48f, 1.24f + 0.14f * pump, 0), 28, -57));
        Reach(ref pose, ForearmL, new Vector3(-0.44f, 1.14f + 0.16f * pump, 0.05f));
        pose[Hips].At = new Vector3(0, -0.05f - 0.06f * crouch + 0.26f * hop, 0);
        pose[Torso].Turn = Lean(-7 + 12 * crouch, -8 * Wave(phase));
        pose[Head].Turn = Lean(-14, 0, -7 * Wave(phase));
        Feet(ref pose, new Vector3(0.04f, 0.25f * hop, -0.07f * hop), new Vector3(-0.04f, 0.21f * hop, 0.05f * hop), 34 * hop);
    }

    /// <summary>Rocks from side to side and swings both fists.</summary>
    public static void Dance(float phase, Carry carry, ref Pose pose)
    {
        var side = Wave(phase);
        var step = MathF.Abs(Wave(phase, 0.25f));
        Take(ref pose, carry, new Hold(new Vector3(0.42f, 0.98f + 0.16f * side, 0.18f), 20, -50));
        Reach(ref pose, ForearmL, new Vector3(-0.42f, 0.98f - 0.16f * side, 0.18f));
        pose[Hips].At = new Vector3(0.09f * side, -0.08f + 0.05f * step, 0);
        pose[Hips].Turn = Lean(0, 18 * side, -7 * side);
        pose[Torso].Turn = Lean(-2, -16 * side, 6 * side);
        pose[Head].Turn = Lean(-8, 12 * side, -9 * side);
        Feet(ref pose, new Vector3(0.05f, 0.10f * MathF.Max(0, -side), 0), new Vector3(-0.05f, 0.10f * MathF.Max(0, side), 0));
    }

    /// <summary>Fist up, fist down.</summary>
    public static void Punch(float phase, Carry carry, ref Pose pose)
    {
        var up = 0.5f + 0.5f * Wave(phase * 2);
        Idle(phase, carry, ref pose);
        Reach(ref pose, ForearmL, Vector3.Lerp(new Vector3(-0.40f, 0.86f, 0.24f), new Vector3(-0.34f, 1.36f, 0.10f), up));
        pose[Hips].At = new Vector3(0, -0.06f + 0.05f * up, 0);
        pose[Torso].Turn = Lean(-2 - 6 * up, 10 * up, -6 * up);
        pose[Head].Turn = Lean(-12 * up);
    }
}
