namespace Engine;

/// <summary>Who meets whom: a table over 32 layers. Everybody meets everybody until content says otherwise, before the first scene.</summary>
public static class Layers
{
    public const int Count = 32;
    public const uint All = uint.MaxValue;

    private static readonly uint[] met = new uint[Count];

    static Layers() => MeetAll();

    /// <summary>The layers that this one meets, as a mask.</summary>
    public static uint MetBy(int layer) => met[layer];

    public static void MeetAll() => Array.Fill(met, All);

    public static void Meet(int one, int other, bool meet = true)
    {
        met[one] = meet ? met[one] | Mask(other) : met[one] & ~Mask(other);
        met[other] = meet ? met[other] | Mask(one) : met[other] & ~Mask(one);
    }

    /// <summary>Leaves this layer with these partners and no others.</summary>
    public static void MeetOnly(int layer, params ReadOnlySpan<int> partners)
    {
        for (var other = 0; other < Count; other++)
            Meet(layer, other, partners.Contains(other));
    }

    public static uint Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0u;
        foreach (var layer in layers)
            mask |= 1u << layer;
        return mask;
    }
}
