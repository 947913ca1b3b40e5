using static Content.Beat;
using static Content.Human;
using static Content.Resting;

namespace Content;

/// <summary>In and on vehicles. The figure's node lies on the floor before the seat.</summary>
internal static class Riding
{
    private static readonly Hold slung = new(new Vector3(-0.10f, 0.80f, -0.30f), -17, 68, -90); // across the back

    /// <summary>Hands on the wheel.</summary>
    public static void Drive(float phase, Carry carry, ref Pose pose)
    {
        var turn = 0.5f * Wave(phase) + 0.5f * Wave(phase * 3);
        Relax(phase, carry, ref pose);
        Reach(ref pose, ForearmR, new Vector3(0.13f, 0.80f + 0.03f * turn, 0.36f));
        Reach(ref pose, ForearmL, new Vector3(-0.13f, 0.80f - 0.03f * turn, 0.36f));
        Feet(ref pose, new Vector3(0, 0.02f, 0.26f), new Vector3(0, 0.02f, 0.26f), -20);
    }

    /// <summary>On a saddle, hands on the bar.</summary>
    public static void Steer(float phase, Carry carry, ref Pose pose)
    {
        Relax(phase, carry, ref pose);
        pose[Torso].Turn = Lean(16 + Wave(phase * 2));
        pose[Head].Turn = Lean(-14);
        Reach(ref pose, ForearmR, new Vector3(0.30f, 0.74f, 0.34f));
        Reach(ref pose, ForearmL, new Vector3(-0.30f, 0.74f, 0.34f));
        Feet(ref pose, new Vector3(0.13f, 0, 0.06f), new Vector3(-0.13f, 0, 0.06f));
    }

    /// <summary>The seat alone; the upper half goes on with what it did.</summary>
    public static void Sit(float phase, ref Pose pose)
    {
        pose[Hips].At = new Vector3(0, -0.17f + 0.012f * Wave(phase * 5), -0.06f);
        pose[Hips].Turn = Lean(-10);
        Feet(ref pose, new Vector3(0.13f, 0, 0.10f), new Vector3(-0.13f, 0, 0.10f));
    }

    private static void Relax(float phase, Carry carry, ref Pose pose)
    {
        Take(ref pose, carry, slung);
        Sit(phase, ref pose);
        pose[Torso].Turn = Lean(-3, 0, 1.5f * Wave(phase));
        pose[Head].Turn = Lean(1, 9 * Wave(phase));
    }
}
