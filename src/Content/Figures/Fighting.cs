using static Content.Beat;
using static Content.Human;
using static Content.Resting;

namespace Content;

/// <summary>Played by the upper half over whatever the legs do. The barrel points straight ahead: the game turns the chest to the foe.</summary>
internal static class Fighting
{
    public static void Aim(float phase, Carry carry, ref Pose pose)
    {
        Take(ref pose, carry, carry.Aim);
        pose[Torso].Turn = Lean(5, -carry.Aim.Yaw);
        pose[Head].Turn = Lean(-3, 0.9f * carry.Aim.Yaw, carry.IsOneHanded ? 0 : -6);
        pose[Held].At.Y += 0.006f * Wave(phase);
        if (carry.IsThrown)
            Reach(ref pose, ForearmL, new Vector3(-0.34f, 0.94f, 0.30f)); // points at the foe
    }

    public static void Fire(float phase, Carry carry, ref Pose pose)
    {
        Aim(0, carry, ref pose);
        var kick = Knock(phase, 0, 7) * (1 - phase);
        pose[Held].At += new Vector3(0, 0.3f, -1) * carry.Kick * kick;
        pose[Held].Turn = Lean(-65 * carry.Kick * kick) * carry.Aim.Turn;
        pose[Torso].Turn = Lean(5 - 80 * carry.Kick * kick, -carry.Aim.Yaw + 30 * carry.Kick * kick);
        pose[Head].Turn *= Lean(50 * carry.Kick * kick);
    }

    /// <summary>The thing has just left the hand: it swings through, reaches for the next one at the back and raises that.</summary>
    public static void Throw(float phase, Carry carry, ref Pose pose)
    {
        var through = Ramp(phase, 0, 0.14f);
        var back = Ramp(phase, 0.28f, 0.55f);
        var up = Ramp(phase, 0.62f, 1);
        Aim(0, carry, ref pose);
        var hand = Vector3.Lerp(carry.Aim.At, new Vector3(0.16f, 0.80f, 0.52f), through);
        hand = Vector3.Lerp(hand, new Vector3(0.34f, 0.72f, -0.30f), back);
        hand = Vector3.Lerp(hand, carry.Aim.At, up);
        Reach(ref pose, ForearmR, hand);
        Reach(ref pose, ForearmL, Vector3.Lerp(new Vector3(-0.34f, 0.94f, 0.30f), new Vector3(-0.36f, 0.52f, -0.10f), through - up));
        pose[Held].At = phase < 0.55f ? new Vector3(0, 0.75f, 0) : hand; // inside the chest, where nobody sees it
        pose[Torso].Turn = Lean(5 + 16 * (through - back), -carry.Aim.Yaw - 46 * (through - back) + 14 * (back - up));
    }
}
