namespace Content;

/// <summary>Makes figures of outfits, and of anything else on two legs.</summary>
internal static class Troop
{
    /// <summary>A soldier of size 1 stands 1.8 m high, without his hat.</summary>
    private const float Tall = 1.12f;

    /// <summary>Of several outfits, all with one weapon, each is a skin of the same figure.</summary>
    public static Figure Make(string name, params Outfit[] outfits) =>
        Make(name, outfits[0].Size, outfits[0].Weapon, outfits[0].Gait, [.. outfits.Select(static outfit => (Worn)(m => Dress(m, outfit)))]);

    public static Figure Make(string name, float size, Weapon weapon, Gait gait, Worn[] bodies, params Bone[] more)
    {
        size *= Tall;
        var carry = weapon.Carry;
        var skins = bodies.Select((body, number) => new Model(number == 0 ? name : $"{name} {number + 1}", m => Build(m, body, weapon, size)) { Bones = Human.Bones + more.Length });
        return new Figure(name, Human.Skeleton(size, carry.RightGrip, carry.LeftGrip, more), [.. skins]) { Moves = HumanMoves.Of(carry, gait, size) };
    }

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
        var held = new MeshBuilder();
        weapon.Build(held);
        if (held.Corners.Count == 0)
            return;
        using (m.Place(Vector3.Zero, scale: size * Weapon.Size))
            m.Append(held.Shade(onGround: false, strength: 0.6f), Human.Held);
    }
}
