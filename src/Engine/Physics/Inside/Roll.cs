using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Everybody on one layer as triggers feel them: upright round shapes in columns, eight tested at once.
/// Each keeps its slot while it is on. So who is inside a trigger is a row of bits, and the news are those that changed.
/// </summary>
internal sealed class Roll
{
    public const int Eight = 8;
    private const int Word = 64;
    private const float Nowhere = 1e18f;
    /// <summary>Metres by which sums of ways may be wrong.</summary>
    private const float Crumb = 0.01f;
    private const float Endless = float.PositiveInfinity;

    private float[] x = [], z = [], low = [], high = [], radius = [];
    private int[] who = [];
    /// <summary>Slots whose shape is only surrounded here, and those that are new or free since the last look.</summary>
    private ulong[] rough = [], renewed = [];
    /// <summary>A row for each trigger.</summary>
    private ulong[] inside = [];
    /// <summary>
    /// For each trigger how far it and those here must come together before anybody can enter or leave it.
    /// <see cref="Endless"/> for those who feel nobody here.
    /// </summary>
    private float[] quietUntil = [];
    /// <summary>How far those here have come at most.</summary>
    private float gone;
    private bool isRenewed;
    private readonly Stack<int> free = new();
    private int end, words;

    /// <summary>Words of bits in use.</summary>
    public int Words => (end + Word - 1) / Word;

    public int At(int slot) => who[slot];

    public int Add(int collider)
    {
        if (!free.TryPop(out var slot))
            slot = end++;
        if (slot == who.Length)
            Grow();
        who[slot] = collider;
        Renew(slot);
        return slot;
    }

    public void Remove(int slot)
    {
        who[slot] = 0;
        Renew(slot);
        free.Push(slot);
    }

    /// <summary>Whoever was inside something is forgotten there, without a word.</summary>
    private void Renew(int slot)
    {
        renewed[slot / Word] |= 1UL << slot;
        isRenewed = true;
    }

    /// <summary>Writes down where everybody is.</summary>
    public void Look(World world)
    {
        var stride = 0f;
        for (var slot = 0; slot < end; slot++)
        {
            if (who[slot] > 0)
                stride = float.MaxNative(stride, Put(slot, world.SolidOf(who[slot])));
            else
                x[slot] = z[slot] = Nowhere;
        }
        gone = isRenewed ? 0 : gone + stride; // after news everybody looks, and counts from there
    }

    /// <summary>Returns how far its outline has come at most.</summary>
    private float Put(int slot, in Solid solid)
    {
        if (solid.IsUprightRound)
        {
            rough[slot / Word] &= ~(1UL << slot);
            return Put(slot, solid.Centre, MathF.Abs(solid.Line.Y), solid.Radius);
        }
        rough[slot / Word] |= 1UL << slot;
        var room = solid.Extent;
        var centre = (room.Min + room.Max) / 2;
        return Put(slot, centre, 0, Vector3.Distance(centre, room.Max));
    }

    private float Put(int slot, Vector3 centre, float half, float reach)
    {
        var (bottom, top) = (centre.Y - half, centre.Y + half);
        var way = new Vector3(centre.X - x[slot], float.MaxNative(MathF.Abs(bottom - low[slot]), MathF.Abs(top - high[slot])), centre.Z - z[slot]);
        var growth = MathF.Abs(reach - radius[slot]);
        x[slot] = centre.X;
        z[slot] = centre.Z;
        low[slot] = bottom;
        high[slot] = top;
        radius[slot] = reach;
        return way.Length() + growth;
    }

    /// <summary>Those of eight triggers, which have come so far themselves, whom somebody may have entered or left.</summary>
    public uint FindRestless(int firstTrigger, float[] theirWays)
    {
        var together = isRenewed ? Vector256.Create(float.MaxValue) : Load(theirWays, firstTrigger) + Vector256.Create(gone);
        return Vector256.GreaterThanOrEqual(together, Load(quietUntil, firstTrigger)).ExtractMostSignificantBits();
    }

    /// <summary>Nobody is nearer than this to the border of a trigger that has come so far.</summary>
    public void KeepQuiet(int trigger, float itsWay, float nearest) => quietUntil[trigger] = itsWay + gone + nearest - Crumb;

    /// <summary>The trigger has changed: it looks again in any case.</summary>
    public void Disturb(int trigger)
    {
        if (quietUntil[trigger] < Endless)
            quietUntil[trigger] = 0;
    }

    /// <summary>Those among 64 slots whom a trigger surrounds now, and how near to its border anybody is.</summary>
    public ulong Find(in Feeler feeler, int word, ref float nearest)
    {
        var found = 0UL;
        var least = Vector256.Create(nearest);
        Vector256<float> cos = Vector256.Create(feeler.Cos), sin = Vector256.Create(feeler.Sin), zero = Vector256<float>.Zero;
        Vector256<float> centreX = Vector256.Create(feeler.X), centreZ = Vector256.Create(feeler.Z);
        Vector256<float> bottom = Vector256.Create(feeler.Low), top = Vector256.Create(feeler.High);
        Vector256<float> halfX = Vector256.Create(feeler.HalfX), halfZ = Vector256.Create(feeler.HalfZ), own = Vector256.Create(feeler.Radius);
        var last = Math.Min(end, (word + 1) * Word);
        for (var slot = word * Word; slot < last; slot += Eight)
        {
            var wayX = Load(x, slot) - centreX;
            var wayZ = Load(z, slot) - centreZ;
            var side = Vector256.MaxNative(Vector256.Abs(wayX * cos - wayZ * sin) - halfX, zero);
            var ahead = Vector256.MaxNative(Vector256.Abs(wayX * sin + wayZ * cos) - halfZ, zero);
            var up = Vector256.MaxNative(Vector256.MaxNative(Load(low, slot) - top, bottom - Load(high, slot)), zero);
            var reach = Load(radius, slot) + own;
            var square = side * side + ahead * ahead + up * up;
            var met = Vector256.LessThanOrEqual(square, reach * reach);
            found |= (ulong)met.ExtractMostSignificantBits() << (slot % Word);
            least = Vector256.MinNative(least, Vector256.Abs(Vector256.Sqrt(square) - reach));
        }
        var four = Vector128.MinNative(least.GetLower(), least.GetUpper());
        nearest = float.MinNative(float.MinNative(four[0], four[1]), float.MinNative(four[2], four[3]));
        return found;
    }

    /// <summary>Those of a word whose shape must be looked at more closely.</summary>
    public ulong RoughOnes(int word) => rough[word];

    /// <summary>Who was inside a trigger when it last looked, without those who went off since.</summary>
    public ulong Before(int trigger, int word) => inside[trigger * words + word] & ~renewed[word];

    public void Note(int trigger, int word, ulong now) => inside[trigger * words + word] = now;

    /// <summary>A new trigger has seen nobody yet, and may never feel anybody here.</summary>
    public void Admit(int trigger, bool feels)
    {
        quietUntil[trigger] = feels ? 0 : Endless;
        inside.AsSpan(trigger * words, words).Clear();
    }

    public void MakeRows(int triggers)
    {
        if (triggers * words > inside.Length)
            Array.Resize(ref inside, triggers * words * 2);
        var known = quietUntil.Length;
        if (triggers + Eight <= known)
            return;
        Array.Resize(ref quietUntil, (triggers + Eight) * 2);
        quietUntil.AsSpan(known).Fill(Endless);
    }

    public void EndStep()
    {
        Array.Clear(renewed, 0, Words);
        isRenewed = false;
    }

    private static Vector256<float> Load(float[] column, int slot) =>
        Vector256.LoadUnsafe(ref MemoryMarshal.GetArrayDataReference(column), (nuint)slot);

    private void Grow()
    {
        var size = Math.Max(Word, who.Length * 2);
        Array.Resize(ref x, size);
        Array.Resize(ref z, size);
        Array.Resize(ref low, size);
        Array.Resize(ref high, size);
        Array.Resize(ref radius, size);
        x.AsSpan(who.Length).Fill(Nowhere);
        z.AsSpan(who.Length).Fill(Nowhere);
        Array.Resize(ref who, size);

        var wider = size / Word;
        var rows = words == 0 ? 0 : inside.Length / words;
        var moved = new ulong[rows * wider];
        for (var row = 0; row < rows; row++)
            inside.AsSpan(row * words, words).CopyTo(moved.AsSpan(row * wider));
        inside = moved;
        words = wider;
        Array.Resize(ref rough, wider);
        Array.Resize(ref renewed, wider);
    }
}
