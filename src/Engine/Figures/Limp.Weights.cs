/*
 * Simulates a falling body as nine points kept at limited distances, whose speed exists only as
 * the gap between places and before. Drop has to run first: it fills both arrays, the lengths and
 * the ground height from the bones as they stand. Swing then advances the points in fixed steps,
 * settling them through Pull after each move, and Lay reads places to build the pose.
 */
namespace Engine;

/// <summary>The weights and their strings.</summary>
public sealed partial class Limp
{
    /// <summary>
    /// A limb's root has the limb's own index and its end sits FirstEnd higher, so this order must
    /// match skeleton.Limbs.
    /// </summary>
    private const int ShoulderR = 0, ShoulderL = 1, HipR = 2, HipL = 3, FirstEnd = 4, Crown = 8, Count = 9;
    private const float Step = 0.02f, Gravity = 14, Air = 0.985f, Drag = 0.55f;
    private const int Rounds = 5;

    /// <summary>How thick it is at each weight, in its own size: a big helmet keeps a head off the ground.</summary>
    private static readonly float[] thick = [0.17f, 0.17f, 0.16f, 0.16f, 0.09f, 0.09f, 0.09f, 0.09f, 0.30f];

    private readonly Vector3[] places = new Vector3[Count], before = new Vector3[Count];
    private readonly float[,] lengths = new float[Count, Count];
    private Node? hangsOn;
    private float owed, floor;

    /// <summary>
    /// In authored measures; the caller multiplies by Size.
    /// </summary>
    private Vector3 Middle(int firstLimb)
    {
        var skeleton = animator.Figure.Skeleton;
        return (skeleton.Bones[skeleton.Limbs[firstLimb].First].Pivot + skeleton.Bones[skeleton.Limbs[firstLimb + 1].First].Pivot) / 2;
    }

    /// <summary>Begins where the figure stands, with a throw that takes the upper half first.</summary>
    private void Drop(Vector3 push)
    {
        var skeleton = animator.Figure.Skeleton;
        floor = Node.Position.Y;
        Span<Vector3> rest = stackalloc Vector3[Count];
        for (var i = 0; i < 4; i++)
        {
            var limb = skeleton.Limbs[i];
            rest[i] = skeleton.Bones[limb.First].Pivot * skeleton.Size;
            rest[i + FirstEnd] = limb.End * skeleton.Size;
            places[i] = World(skeleton.Bones[limb.First].Parent, rest[i]);
            places[i + FirstEnd] = World(limb.Foot < 0 ? limb.Second : limb.Foot, rest[i + FirstEnd]);
        }
        rest[Crown] = (skeleton.Bones[Head].Pivot + new Vector3(0, 0.32f, 0)) * skeleton.Size;
        places[Crown] = World(Head, rest[Crown]);
        // Measured at rest, not in the current pose, so that a fall out of a crouch still has
        // limbs of full length.
        for (var a = 0; a < Count; a++)
        {
            for (var b = 0; b < Count; b++)
                lengths[a, b] = Vector3.Distance(rest[a], rest[b]);
        }
        var spin = Dice.Looks.InSphere() * 0.8f;
        for (var i = 0; i < Count; i++)
        {
            var height = rest[i].Y / rest[Crown].Y;
            // Speed is (places − before) / Step. At ground height a weight gets 0.55 of the push,
            // the crown 1.15.
            before[i] = places[i] - (push * (0.55f + 0.6f * height) + Vector3.Cross(spin, places[i] - Node.Position)) * Step;
        }
        owed = 0;

        Vector3 World(int bone, Vector3 at) => Node.ToWorldPoint(Vector3.Transform(at, animator.BoneAt(bone)));
    }

    private void Swing(float seconds)
    {
        // The remainder waits for the next frame: 0.05 seconds make two steps and leave 0.01.
        for (owed += seconds; owed >= Step; owed -= Step)
        {
            for (var i = 0; i < Count; i++)
            {
                var place = places[i];
                places[i] += (place - before[i]) * Air - new Vector3(0, Gravity * Step * Step, 0);
                before[i] = place;
            }
            for (var round = 0; round < Rounds; round++)
                Pull();
        }
    }

    private void Pull()
    {
        for (var a = 0; a < FirstEnd; a++)
        {
            // Least equals most here, so the four roots hold the trunk stiff.
            for (var b = a + 1; b < FirstEnd; b++)
                Tie(a, b, lengths[a, b], lengths[a, b]);
            // An arm or a leg can fold, but not stretch.
            Tie(a, a + FirstEnd, lengths[a, a + FirstEnd] * 0.45f, lengths[a, a + FirstEnd]);
        }
        Tie(HipR + FirstEnd, HipL + FirstEnd, lengths[HipR, HipL], float.MaxValue);
        for (var shoulder = ShoulderR; shoulder <= ShoulderL; shoulder++)
            Tie(shoulder, Crown, lengths[shoulder, Crown] * 0.88f, lengths[shoulder, Crown] * 1.04f);
        for (var hip = HipR; hip <= HipL; hip++)
            Tie(hip, Crown, lengths[hip, Crown] * 0.86f, lengths[hip, Crown]);
        if (hangsOn.Exists())
            Hang(hangsOn.Position);
        var size = animator.Figure.Skeleton.Size;
        // The ground comes last, so that no tie or hook leaves a weight under it at the end of a
        // round.
        for (var i = 0; i < Count; i++)
        {
            var deep = (Floor ?? floor) + thick[i] * size - places[i].Y;
            if (deep <= 0)
                continue;
            places[i].Y += deep;
            var slid = places[i] - before[i];
            // Drawing before after places takes speed away. Five rounds of contact alone leave
            // 0.89^5, about 0.56, of the sideways gap.
            before[i] += new Vector3(slid.X * Drag, slid.Y * 0.7f, slid.Z * Drag) / Rounds;
        }
    }

    /// <summary>
    /// Each weight takes half the error: at length 1.2 with most 1, both move 0.1 inwards. Below
    /// least the factor is negative and pushes them apart.
    /// </summary>
    private void Tie(int a, int b, float least, float most)
    {
        var way = places[b] - places[a];
        var length = MathF.Max(way.Length(), 1e-4f);
        var wanted = Math.Clamp(length, least, most);
        if (wanted == length)
            return;
        way *= (length - wanted) / length / 2;
        places[a] += way;
        places[b] -= way;
    }

    /// <summary>
    /// Both hips shift alike, which keeps their distance; the rest follows through the ties.
    /// </summary>
    private void Hang(Vector3 at)
    {
        var shift = at - (places[HipR] + places[HipL]) / 2;
        places[HipR] += shift;
        places[HipL] += shift;
    }
}
