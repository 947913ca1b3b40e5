namespace Content;

/// <summary>Makes figures of outfits, and of anything else on two legs.</summary>
internal static class Troop
{
    /// <summary>A soldier of size 1 stands 1.8 m high, without his hat.</summary>
    private const float Tall = 1.12f;

    public static Figure Make(string name, Outfit outfit) => Make(name, outfit.Size, outfit.Weapon, outfit.Gait, m =>
    {
        Anatomy.Build(m, outfit);
        outfit.Hat(m);
        outfit.Pack?.Invoke(m);
        outfit.Gear?.Invoke(m);
    });

    public static Figure Make(string name, float size, Weapon weapon, Gait gait, Worn body, params Bone[] more)
    {
        size *= Tall;
        var carry = weapon.Carry;
        var model = new Model(name, m => Build(m, body, weapon, size)) { Bones = Human.Bones + more.Length };
        return new Figure(name, Human.Skeleton(size, carry.RightGrip, carry.LeftGrip, more), model) { Moves = HumanMoves.Of(carry, gait, size) };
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
