namespace Engine;

/// <summary>Boils down all that decides how something looks to one number.</summary>
internal struct LookMaker
{
    private const ulong Factor = 0x9E3779B97F4A7C15;

    public LookMaker(float first, float second)
    {
        Add(first);
        Add(second);
    }

    public ulong Value { get; private set; }

    public void Add(ulong part)
    {
        var mixed = (Value ^ part) * Factor;
        Value = mixed ^ mixed >> 29;
    }

    public void Add(float part) => Add(BitConverter.SingleToUInt32Bits(part) + 1ul);

    public void Add(in Matrix3x2 place)
    {
        Add(place.M11);
        Add(place.M12);
        Add(place.M21);
        Add(place.M22);
        Add(place.M31);
        Add(place.M32);
    }
}
