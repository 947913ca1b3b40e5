/*
 * Turns outfits or free-form bodies into a Figure: one skeleton, with a mesh for each skin. For
 * outfits, the first one decides size, weapon and gait for all, and Dress supplies the bodies.
 * Make then wraps each body in a Model that calls Build.
 */
namespace Content;

/// <summary>Makes figures of outfits, and of anything else on two legs.</summary>
internal static class Troop
{
    /// <summary>A soldier of size 1 stands 1.8 m high, without his hat.</summary>
    public const float Tall = 1.12f;

    /// <summary>Of several outfits, all with one weapon, each is a skin of the same figure.</summary>
    public static Figure Make(string name, params Outfit[] outfits) =>
        Make(name, outfits[0].Size, outfits[0].Weapon, outfits[0].Gait, [.. outfits.Select(static outfit => (Worn)(m => Dress(m, outfit)))]);

    /// <summary>
    /// Skins are named "X", "X 2", "X 3" and share skeleton, moves and muzzle. Size is scaled by
    /// Tall once, before the lambdas capture it: 1.16 becomes about 1.30.
    /// </summary>
    public static Figure Make(string name, float size, Weapon weapon, Gait gait, Worn[] bodies, params Bone[] more)
    {
        size *= Tall;
        var carry = weapon.Carry;
        var skins = bodies.Select((body, number) => new Model(number == 0 ? name : $"{name} {number + 1}", m => Build(m, body, weapon, size))
        {
            Bones = Human.Bones + more.Length, IsOneOfMany = gait != Gait.Squad,
        });
        var skeleton = Human.Skeleton(size, carry.RightGrip, carry.LeftGrip, more);
        return new Figure(name, skeleton, [.. skins]) { Moves = HumanMoves.Of(carry, gait, size), Muzzle = MuzzleOf(weapon, skeleton) };
    }

    /// <summary>
    /// Solves the aiming pose once and reads the muzzle off the held bone. Its scale must match the
    /// one Build gives the weapon.
    /// </summary>
    private static Vector3 MuzzleOf(Weapon weapon, Skeleton skeleton)
    {
        var pose = Pose.Rest;
        var bones = new Matrix4x4[skeleton.Bones.Length];
        Fighting.Aim(0, weapon.Carry, ref pose);
        skeleton.Solve(pose, Quaternion.Identity, default, bones);
        return Vector3.Transform(weapon.Muzzle * skeleton.Size * Weapon.Size, bones[Human.Held]);
    }

    /// <summary>
    /// Pack and Gear may be null and are then skipped.
    /// </summary>
    private static void Dress(MeshBuilder m, Outfit outfit)
    {
        Anatomy.Build(m, outfit);
        outfit.Hat(m);
        outfit.Pack?.Invoke(m);
        outfit.Gear?.Invoke(m);
    }

    private static void Build(MeshBuilder m, Worn body, Weapon weapon, float size)
    {
        using (m.Place(Vector3.Zero, scale: size))
        {
            body(m);
            m.Shade(onGround: false, strength: 0.75f);
        }
        // A builder of its own gives the weapon its own shading and shows whether there is
        // anything to append.
        var held = new MeshBuilder();
        weapon.Build(held);
        if (held.Corners.Count == 0)
            return;
        using (m.Place(Vector3.Zero, scale: size * Weapon.Size))
            m.Append(held.Shade(onGround: false, strength: 0.6f), Human.Held);
    }
}
