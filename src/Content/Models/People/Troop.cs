namespace Content;

/// <summary>Makes figures of outfits.</summary>
internal static class Troop
{
    /// <summary>A soldier of size 1 stands 1.8 m high, without his hat.</summary>
    private const float Tall = 1.12f;

    public static Figure Make(string name, Outfit outfit)
    {
        var size = outfit.Size * Tall;
        var carry = outfit.Weapon.Carry;
        var model = new Model(name, m => Build(m, outfit, size)) { Bones = Human.Bones };
        return new Figure(name, Human.Skeleton(size, carry.RightGrip, carry.LeftGrip), model) { Moves = HumanMoves.Of(carry, outfit.Gait, size) };
    }

    private static void Build(MeshBuilder m, Outfit outfit, float size)
    {
        using (m.Place(Vector3.Zero, scale: size))
        {
            Anatomy.Build(m, outfit);
            outfit.Hat(m);
            outfit.Pack?.Invoke(m);
            outfit.Gear?.Invoke(m);
            m.Shade(onGround: false, strength: 0.75f);
        }
        var weapon = new MeshBuilder { IsCoarse = m.IsCoarse };
        outfit.Weapon.Build(weapon);
        using (m.Place(Vector3.Zero, scale: size * Weapon.Size))
            m.Append(weapon.Shade(onGround: false, strength: 0.6f), Human.Held);
    }
}
