/*
 * Makes one matrix for each bone, taking points of the figure at rest to their place in the
 * figure's space. Solve first handles the bones outside all limbs, parents before children, then
 * Reach works backwards from where each limb's end should be to the bend of its two bones. Guides
 * change a bone as soon as it is made, so whatever is built on it later starts from the changed
 * matrix.
 */
namespace Engine;

/// <summary>Turns poses into the places of bones. Hands and feet reach their places by bending elbows and knees.</summary>
public sealed record Skeleton
{
    public required Bone[] Bones { get; init; }

    public Limb[] Limbs
    {
        get;
        init
        {
            field = value;
            limbBones = 0;
            // A limb of bones 3, 4 and 5 sets bits 8, 16 and 32. A missing foot must be left out,
            // because a shift by −1 would set bit 31.
            foreach (var limb in value)
                limbBones |= 1u << limb.First | 1u << limb.Second | (limb.Foot < 0 ? 0 : 1u << limb.Foot);
        }
    } = [];
    private readonly uint limbBones;

    /// <summary>A bit for each bone that a second move may take over while the first one runs on.</summary>
    public uint UpperBones { get; init; }

    /// <summary>Times its authored measures. The mesh has the same size.</summary>
    public float Size { get; init; } = 1;

    /// <summary>The whole figure leans about the point on which it stands; its feet stay there.</summary>
    public void Solve(in Pose pose, Quaternion lean, ReadOnlySpan<BoneGuide> guides, Span<Matrix4x4> bones)
    {
        var whole = Matrix4x4.CreateFromQuaternion(lean);
        for (var i = 0; i < Bones.Length; i++)
        {
            if ((limbBones >> i & 1) != 0)
                continue;
            ref readonly var bone = ref Bones[i];
            ref readonly var wanted = ref pose[i];
            var parent = bone.Parent < 0 ? whole : bones[bone.Parent];
            var pivot = bone.Pivot * Size;
            var at = Vector3.Transform(pivot + wanted.At * Size, parent);
            // The bone's own turn comes first, then its parent's. A level bone takes only the
            // lean, though its pivot has already moved with the parent; the next line puts the
            // pivot there.
            bones[i] = Matrix4x4.CreateFromQuaternion(wanted.Turn) * (bone.IsLevel ? whole : parent);
            bones[i].Translation = at - Vector3.TransformNormal(pivot, bones[i]);
            Guide(guides, i, pivot, ref bones[i]);
        }
        // Limbs come last because they read the finished matrices of their parent, their home and
        // the bone they hold.
        foreach (var limb in Limbs)
            Reach(limb, pose, guides, bones);
    }

    private void Reach(Limb limb, in Pose pose, ReadOnlySpan<BoneGuide> guides, Span<Matrix4x4> bones)
    {
        ref readonly var wanted = ref pose[limb.Foot < 0 ? limb.Second : limb.Foot];
        // Identity, not the lean, is what keeps feet in place while the body leans.
        var home = limb.Home < 0 ? Matrix4x4.Identity : bones[limb.Home];
        var end = limb.End * Size;
        var target = Vector3.Transform(end + wanted.At * Size, home);
        if (limb.Holds >= 0 && wanted.Hold > 0)
            target = Vector3.Lerp(target, Vector3.Transform(limb.Grip * Size, bones[limb.Holds]), wanted.Hold);

        var parent = Bones[limb.First].Parent < 0 ? Matrix4x4.Identity : bones[Bones[limb.First].Parent];
        Vector3 upper = Bones[limb.First].Pivot * Size, lower = Bones[limb.Second].Pivot * Size;
        float upperLength = Vector3.Distance(upper, lower), lowerLength = Vector3.Distance(lower, end);
        var start = Vector3.Transform(upper, parent);
        var way = target - start;
        var distance = way.Length();
        var most = (upperLength + lowerLength) * 0.998f;
        way = distance < 1e-4f ? -Vector3.UnitY : way / distance;
        // With a reach of 0.6, a target at 0.7 and a Give of 0.05, the root moves 0.05 and the end
        // stops 0.05 short.
        if (distance > most)
            start += way * MathF.Min(distance - most, limb.Give * Size);
        // The lower limit keeps a triangle possible and the divisor below above zero.
        var length = Math.Clamp(distance, MathF.Abs(upperLength - lowerLength) + 0.02f * Size, most);
        var side = Vector3.TransformNormal(limb.Pole, parent);
        side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
        // Law of cosines: two bones of 0.3 and a length of 0.3 give 0.5, so the joint lies 0.15
        // along the way and 0.26 to the side.
        var cosine = Math.Clamp((upperLength * upperLength + length * length - lowerLength * lowerLength) / (2 * upperLength * length), -1, 1);
        var bend = start + way * upperLength * cosine + side * upperLength * MathF.Sqrt(1 - cosine * cosine);
        var reached = start + way * length;
        bones[limb.First] = Hang(upper, start, bend - start, side, limb.Pole);
        bones[limb.Second] = Hang(lower, bend, reached - bend, side, limb.Pole);
        Guide(guides, limb.First, upper, ref bones[limb.First]);
        Guide(guides, limb.Second, lower, ref bones[limb.Second]);
        if (limb.Foot < 0)
            return;
        // The foot turns with its home and pose, not with the shin; its rest end is then laid on
        // the point reached.
        bones[limb.Foot] = Matrix4x4.CreateFromQuaternion(wanted.Turn) * home;
        bones[limb.Foot].Translation = reached - Vector3.TransformNormal(end, bones[limb.Foot]);
        Guide(guides, limb.Foot, end, ref bones[limb.Foot]);
    }

    /// <summary>A bone that hangs down at rest now points along a way; what looked to the pole at rest looks to a side.</summary>
    private static Matrix4x4 Hang(Vector3 pivot, Vector3 at, Vector3 way, Vector3 side, Vector3 pole)
    {
        var y = -Vector3.Normalize(way);
        side = Vector3.Normalize(side - y * Vector3.Dot(side, y));
        var other = Vector3.Cross(y, side);
        var rest = Vector2.Normalize(new Vector2(pole.X, pole.Z));
        // Chosen so that the pole's level direction lands on side: a pole of (0, 0, 1) gives z =
        // side and x = other. The pole's height plays no part.
        var (x, z) = (side * rest.X + other * rest.Y, side * rest.Y - other * rest.X);
        var bone = new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
        bone.Translation = at - Vector3.TransformNormal(pivot, bone);
        return bone;
    }

    private static void Guide(ReadOnlySpan<BoneGuide> guides, int number, Vector3 pivot, ref Matrix4x4 bone)
    {
        // Several guides on one bone act in the order of the span, each on the result of the one
        // before.
        foreach (var guide in guides)
        {
            if (guide.Bone == number)
                guide.Bend(pivot, ref bone);
        }
    }
}
