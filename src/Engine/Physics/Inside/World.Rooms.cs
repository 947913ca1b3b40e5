namespace Engine;

/// <summary>Each solid has a room a little larger than itself, so that most steps need no new search for neighbours.</summary>
internal sealed partial class World
{
    /// <summary>Room around a collider, and the steps of its present motion that go on top.</summary>
    private const float Margin = 0.1f, StepsAhead = 4;

    /// <summary>Metres: land, roads and the walls at the world's end are larger.</summary>
    private const float Expanse = 12;

    /// <summary>For questions about small places, and for whoever looks for what moves.</summary>
    private readonly RoomGrid solids = new();
    /// <summary>Those without a body once more, for long ways; and the very large ones, at which everybody who asks would have to look.</summary>
    private readonly SortedRooms walls = new(), expanses = new();
    /// <summary>Layers on which there ever was anything, and anything that moves.</summary>
    private uint usedLayers, movingLayers;

    private Travel[] travels = new Travel[2 * FirstRoom];
    private int[] moved = new int[2 * FirstRoom], found = new int[2 * FirstRoom];
    private int movedCount;

    /// <summary>A body is about to go this way.</summary>
    private void PrepareWay(in BodyState body, Vector3 way)
    {
        if (body.IsSwept)
            return;
        var stride = way.Length();
        for (var next = body.FirstCollider; next != body.FirstTrigger; next = Colliders[next].Next)
        {
            ref var collider = ref Colliders[next];
            travels[next].Coming = stride;
            KeepRoom(next, ref collider, collider.Solid.Extent.Along(way), way);
        }
    }

    /// <summary>Gives new room to a collider that needs more than it has.</summary>
    private void KeepRoom(int number, ref ColliderState collider, in Extent needed, Vector3 way)
    {
        if (!collider.Room.Holds(needed))
            MakeRoom(number, ref collider, needed.Grown(Margin).Along(way * StepsAhead));
    }

    private void MakeRoom(int number, ref ColliderState collider, in Extent room)
    {
        CheckRoom(number, room);
        if (collider.Body != Fixed)
        {
            solids.Move(number, collider.Layer, room);
            collider.Room = room;
        }
        else
        {
            RemoveRoom(number, collider);
            collider.Room = room;
            AddRoom(number, collider);
        }
        LookAround(number);
    }

    private void CheckRoom(int number, in Extent room)
    {
        var size = room.Max - room.Min;
        if (!float.IsFinite(size.X + size.Y + size.Z))
            throw new InvalidOperationException($"{Handles[number]} is nowhere: its place, size or speed is not a number.");
    }

    private void AddRoom(int number, in ColliderState collider)
    {
        if (collider.Body != Fixed)
        {
            movingLayers |= 1u << collider.Layer;
            solids.Add(number, collider.Layer, collider.Room);
            return;
        }
        if (IsExpanse(collider.Room))
        {
            expanses.Add(number, collider.Layer, collider.Room);
            return;
        }
        solids.Add(number, collider.Layer, collider.Room);
        walls.Add(number, collider.Layer, collider.Room);
    }

    private void RemoveRoom(int number, in ColliderState collider)
    {
        if (collider.Body != Fixed)
        {
            solids.Remove(number, collider.Layer);
            return;
        }
        if (IsExpanse(collider.Room))
        {
            expanses.Remove(number);
            return;
        }
        solids.Remove(number, collider.Layer);
        walls.Remove(number);
    }

    private static bool IsExpanse(in Extent room) => room.Max.X - room.Min.X > Expanse || room.Max.Z - room.Min.Z > Expanse;

    private void LookAround(int number)
    {
        if (Colliders[number].HasMoved)
            return;
        Colliders[number].HasMoved = true;
        moved[movedCount++] = number;
    }
}
