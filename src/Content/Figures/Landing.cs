using static Content.Beat;
using static Content.Human;
using static Content.Resting;

namespace Content;

/// <summary>In the air, and back on the ground. Something else lowers the figure.</summary>
internal static class Landing
{
    /// <summary>Hangs and sways under a canopy, takes the ground with bent knees at the given phase, then stands up.</summary>
    public static void Parachute(float phase, float ground, Carry carry, ref Pose pose)
    {
        var hangs = 1 - Ramp(phase, ground - 0.05f, ground);
        var squat = Arc(phase, ground, 1);
        var swing = Wave(phase * 2.5f) * hangs;
        Take(ref pose, carry, carry.Ease);
        pose[Hips].At = new Vector3(0, -0.20f * squat, 0);
        pose[Hips].Turn = Lean(6 * swing, 0, -6 * swing);
        pose[Torso].Turn = Lean(30 * squat + 5 * swing, 0, -6 * swing);
        pose[Head].Turn = Lean(17 * hangs - 17 * squat);
        if (hangs > 0)
        {
            Reach(ref pose, ForearmR, new Vector3(0.40f, 1.28f, 0.04f), hangs);
            Reach(ref pose, ForearmL, new Vector3(-0.40f, 1.28f, 0.04f), hangs);
            // The weapon hangs across the back meanwhile.
            pose[Held].At = Vector3.Lerp(carry.Ease.At, new Vector3(-0.10f, 0.80f, -0.30f), hangs);
            pose[Held].Turn = Quaternion.Slerp(carry.Ease.Turn, Lean(68, -17, -90), hangs);
        }
        Feet(ref pose, new Vector3(0.05f * squat, 0.04f * hangs, (0.06f + 0.10f * swing) * hangs),
            new Vector3(-0.05f * squat, 0.08f * hangs, 0.06f * squat - 0.10f * swing), 28 * hangs);
    }

    /// <summary>Held by the scruff: the legs and the free arm paddle in the air.</summary>
    public static void Dangle(float phase, Carry carry, ref Pose pose)
    {
        var paddle = Wave(phase);
        Take(ref pose, carry, carry.Ease);
        pose[Hips].Turn = Lean(-5, 0, 5 * paddle);
        pose[Torso].Turn = Lean(9, 0, -5 * paddle);
        pose[Head].Turn = Lean(12, 12 * Wave(phase, 0.25f), 4 * paddle);
        Reach(ref pose, ForearmL, new Vector3(-0.48f, 0.82f + 0.12f * paddle, 0.12f));
        Feet(ref pose, new Vector3(0.02f, 0.08f + 0.05f * paddle, 0.17f * paddle), new Vector3(-0.02f, 0.08f - 0.05f * paddle, -0.17f * paddle), 32);
    }

    /// <summary>Carried by a jet on the back.</summary>
    public static void Hover(float phase, float lean, ref Pose pose)
    {
        var bob = Wave(phase);
        pose[Hips].At = new Vector3(0, 0.03f * bob, 0);
        pose[Hips].Turn = Lean(lean);
        pose[Torso].Turn = Lean(lean * 0.6f) * pose[Torso].Turn;
        Feet(ref pose, new Vector3(0, 0.06f + 0.03f * bob, -0.05f - lean * 0.006f + 0.05f * Wave(phase, 0.3f)),
            new Vector3(0, 0.10f + 0.03f * bob, -lean * 0.006f - 0.05f * Wave(phase, 0.3f)), 34 + 6 * bob);
    }

    /// <summary>Lies below a glider and holds on to its bar.</summary>
    public static void Glide(float phase, Carry carry, ref Pose pose)
    {
        var sway = Wave(phase);
        Take(ref pose, carry, new Hold(new Vector3(-0.10f, 0.80f, -0.30f), -17, 68, -90));
        Reach(ref pose, ForearmR, new Vector3(0.30f, 1.22f, 0.14f));
        Reach(ref pose, ForearmL, new Vector3(-0.30f, 1.22f, 0.14f));
        pose[Hips].Turn = Lean(62, 0, 4 * sway);
        pose[Torso].Turn = Lean(52, 0, 4 * sway);
        pose[Head].Turn = Lean(-38, 8 * Wave(phase, 0.25f));
        Feet(ref pose, new Vector3(0, 0.26f + 0.02f * sway, -0.36f), new Vector3(0, 0.29f - 0.02f * sway, -0.34f), 74);
    }
}
