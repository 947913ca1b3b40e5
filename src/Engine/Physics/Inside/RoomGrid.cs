namespace Engine;

/// <summary>
/// Rooms of solids on a grid, for questions about small places. Each cell knows its layers, and for each layer a row of cells is a row of bits,
/// so that a look or two tell that nobody is near. Far away the grid begins anew: the world may be as wide as it likes.
/// </summary>
internal sealed class RoomGrid
{
    /// <summary>Cells along each side, and bits in a row.</summary>
    private const int Size = 64;
    private const float PerMetre = 0.5f;

    private readonly ulong[] occupied = new ulong[Layers.Count * Size];
    private readonly uint[] layersAt = new uint[Size * Size];
    /// <summary>For each cell the first of its <see cref="places"/>, 0 for none.</summary>
    private readonly int[] firsts = new int[Size * Size];
    private Place[] places = new Place[256];
    private int placeEnd = 1, firstFree;

    private Member[] members = new Member[64];
    /// <summary>Layers that ever had somebody here.</summary>
    private uint known;
    private int question;

    private struct Place
    {
        public int Member, Next;
        /// <summary>Of the member once more: most who stand on a cell are none of the asker's business.</summary>
        public uint Layer;
    }

    private struct Member
    {
        public Extent Room;
        /// <summary>The last question that met it: it may stand on several cells.</summary>
        public int Asked;
    }

    public void Add(int collider, int layer, in Extent room)
    {
        if (collider >= members.Length)
            Array.Resize(ref members, collider * 2);
        members[collider] = new Member { Room = room };
        known |= 1u << layer;
        var cells = new Cells(room);
        for (var row = cells.Near; row <= cells.Far; row++)
        {
            for (var column = cells.Left; column <= cells.Right; column++)
                Enter(collider, layer, row % Size, column % Size);
        }
    }

    public void Remove(int collider, int layer)
    {
        var cells = new Cells(members[collider].Room);
        for (var row = cells.Near; row <= cells.Far; row++)
        {
            for (var column = cells.Left; column <= cells.Right; column++)
                Leave(collider, layer, row % Size, column % Size);
        }
    }

    public void Move(int collider, int layer, in Extent to)
    {
        if (new Cells(to) == new Cells(members[collider].Room))
        {
            members[collider].Room = to;
            return;
        }
        Remove(collider, layer);
        Add(collider, layer, to);
    }

    /// <summary>Writes down whose room reaches into another one.</summary>
    public int Find(in Extent room, uint mask, int[] found) => (mask & known) == 0 ? 0 : Search(room, mask & known, found);

    /// <summary>False when all cells below a room are empty, as below most lines of sight.</summary>
    public bool MayHold(in Extent room, uint mask)
    {
        mask &= known;
        if (mask == 0)
            return false;
        var cells = new Cells(room);
        var met = 0UL;
        for (; mask != 0; mask &= mask - 1)
        {
            var layer = BitOperations.TrailingZeroCount(mask) * Size;
            for (var row = cells.Near; row <= cells.Far; row++)
                met |= occupied[layer + row % Size];
        }
        return (met & cells.Columns) != 0;
    }

    private int Search(in Extent room, uint mask, int[] found)
    {
        question++;
        var count = 0;
        var cells = new Cells(room);
        for (var row = cells.Near; row <= cells.Far; row++)
        {
            for (var columns = cells.Columns; columns != 0; columns &= columns - 1)
            {
                var cell = row % Size * Size + BitOperations.TrailingZeroCount(columns);
                if ((layersAt[cell] & mask) == 0)
                    continue;
                for (var place = firsts[cell]; place > 0; place = places[place].Next)
                {
                    if ((places[place].Layer & mask) == 0)
                        continue;
                    ref var member = ref members[places[place].Member];
                    if (member.Asked == question || !member.Room.Meets(room))
                        continue;
                    member.Asked = question;
                    found[count++] = places[place].Member;
                }
            }
        }
        return count;
    }

    private void Enter(int collider, int layer, int row, int column)
    {
        var place = firstFree;
        if (place > 0)
            firstFree = places[place].Next;
        else if ((place = placeEnd++) == places.Length)
            Array.Resize(ref places, place * 2);
        ref var first = ref firsts[row * Size + column];
        places[place] = new Place { Member = collider, Next = first, Layer = 1u << layer };
        first = place;
        occupied[layer * Size + row] |= 1UL << column;
        layersAt[row * Size + column] |= 1u << layer;
    }

    private void Leave(int collider, int layer, int row, int column)
    {
        ref var link = ref firsts[row * Size + column];
        while (places[link].Member != collider)
            link = ref places[link].Next;
        var place = link;
        link = places[place].Next;
        places[place].Next = firstFree;
        firstFree = place;

        for (var next = firsts[row * Size + column]; next > 0; next = places[next].Next)
        {
            if (places[next].Layer == 1u << layer)
                return;
        }
        occupied[layer * Size + row] &= ~(1UL << column);
        layersAt[row * Size + column] &= ~(1u << layer);
    }

    /// <summary>The cells that a room stands on, counted from far away so that none is negative. One as large as the grid fills it once.</summary>
    private readonly record struct Cells(int Left, int Right, int Near, int Far)
    {
        private const int Origin = 1 << 12;

        public Cells(in Extent room) : this(At(room.Min.X), At(room.Max.X), At(room.Min.Z), At(room.Max.Z))
        {
            Right = Math.Min(Right, Left + Size - 1);
            Far = Math.Min(Far, Near + Size - 1);
        }

        public ulong Columns => BitOperations.RotateLeft(ulong.MaxValue >> (Size - 1 - (Right - Left)), Left);

        private static int At(float metres) => float.ConvertToIntegerNative<int>(metres * PerMetre + Origin);
    }
}
