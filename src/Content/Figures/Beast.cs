using static Content.Beat;

namespace Content;

/// <summary>Bones and gaits of those on four legs. Wings and tails follow after <see cref="More"/>.</summary>
public static class Beast
{
    public const int Trunk = 0, Neck = 1, Head = 2, Jaw = 3, LegFR = 4, LegFL = 7, LegBR = 10, LegBL = 13, More = 16;

    public static readonly Vector3 FrontHip = new(0.23f, 0.50f, 0.36f), BackHip = new(0.23f, 0.50f, -0.36f);

    private static readonly int[] legs = [LegFR, LegFL, LegBR, LegBL];

    public static Skeleton Skeleton(float size, Vector3 neck, Vector3 head, Vector3 jaw, params Bone[] more) => new()
    {
        Size = size,
        Bones =
        [
            new Bone(-1, new Vector3(0, 0.60f, 0)), new Bone(Trunk, neck), new Bone(Neck, head), new Bone(Head, jaw),
            .. Leg(LegFR, FrontHip), .. Leg(LegFL, Human.Left(FrontHip)), .. Leg(LegBR, BackHip), .. Leg(LegBL, Human.Left(BackHip)), .. more,
        ],
        Limbs = [Reach(LegFR, FrontHip, -1), Reach(LegFL, Human.Left(FrontHip), -1), Reach(LegBR, BackHip, 1), Reach(LegBL, Human.Left(BackHip), 1)],
    };

    public static Vector3 Knee(Vector3 hip) => hip with { Y = 0.28f };
    public static Vector3 Ankle(Vector3 hip) => hip with { Y = 0.09f };

    /// <summary>The opposite corners go together.</summary>
    public static void Trot(float phase, Gait gait, ref Pose pose)
    {
        for (var i = 0; i < 4; i++)
        {
            var (at, pitch) = gait.Foot(phase + (i is 0 or 3 ? 0 : 0.5f));
            Foot(ref pose, i, at, pitch * 0.7f);
        }
        pose[Trunk].At = new Vector3(0, gait.Height(phase), 0);
        pose[Trunk].Turn = Lean(2 * Wave(phase * 2, 0.1f), 3 * Wave(phase), 3 * Wave(phase, 0.2f));
        pose[Neck].Turn = Lean(3 * Wave(phase * 2, 0.35f), -3 * Wave(phase));
        pose[Head].Turn = Lean(-3 * Wave(phase * 2, 0.3f));
    }

    /// <summary>Legs in the order front right, front left, back right, back left.</summary>
    public static void Foot(ref Pose pose, int leg, Vector3 at, float toesDown = 0)
    {
        pose[legs[leg] + 2].At = at;
        pose[legs[leg] + 2].Turn = Lean(toesDown);
    }

    private static Bone[] Leg(int first, Vector3 hip) => [new Bone(Trunk, hip), new Bone(first, Knee(hip)), new Bone(first + 1, Ankle(hip))];

    private static Limb Reach(int first, Vector3 hip, float bend) =>
        new(first, first + 1, first + 2) { End = Ankle(hip), Pole = new Vector3(hip.X * 0.3f, 0, bend), Give = 0.05f };
}
