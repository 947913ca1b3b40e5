namespace Engine;

/// <summary>What can be met: colliders that come, go and change between two steps.</summary>
internal sealed partial class World
{
    /// <summary>Everybody on a layer as triggers feel them.</summary>
    private readonly Roll[] rolls = new Roll[Layers.Count];
    private readonly Stack<int> freeColliders = new();
    private readonly List<Collider> changed = [];
    private readonly HashSet<long> ignored = [];
    private readonly Predicate<long> concernsLeaver;
    private int leaver, colliderEnd = 1;

    public ColliderState[] Colliders { get; private set; } = new ColliderState[2 * FirstRoom];
    private ColliderDetails[] colliderDetails = new ColliderDetails[2 * FirstRoom];
    public Collider[] Handles { get; private set; } = new Collider[2 * FirstRoom];

    /// <summary>Gives a collider its number, which it keeps until it is gone.</summary>
    public int Admit(Collider collider)
    {
        if (!freeColliders.TryPop(out var number))
            number = colliderEnd++;
        if (number == Colliders.Length)
            GrowColliders();
        // A new one may take the number of one that left since the last step, whose pairs still stand.
        ref var state = ref Colliders[number];
        state = new ColliderState { WentOff = state.WentOff, HasMoved = state.HasMoved };
        colliderDetails[number] = default;
        Handles[number] = collider;
        return number;
    }

    public void Dismiss(Collider collider)
    {
        Hide(collider.Number);
        Handles[collider.Number] = null!;
        Colliders[collider.Number].Solid.Land = null; // a whole level's ground
        colliderDetails[collider.Number].Shape = default;
        freeColliders.Push(collider.Number);
    }

    /// <summary>From now on others meet it: it enters whatever it stands in.</summary>
    public void Show(int number)
    {
        ref var collider = ref Colliders[number];
        ref var details = ref colliderDetails[number];
        var handle = Handles[number];
        details.Appeared = stepCount;
        collider.IsTrigger = handle.IsTrigger;
        collider.Layer = handle.Layer;
        usedLayers |= 1u << collider.Layer;
        Hold(number, ref collider);
        Fit(number, ref collider);
        Weigh(collider.Body);
        ref readonly var body = ref Bodies[collider.Body];
        collider.IsBullet = body.IsSwept && !collider.IsTrigger;
        collider.IsShown = !collider.IsBullet;
        if (collider.IsBullet)
            return;
        details.Slot = rolls[collider.Layer].Add(number);
        travels[number] = default;
        if (collider.IsTrigger)
        {
            AddTrigger(number);
            return;
        }
        collider.Room = collider.Solid.Extent;
        details.KnownRoom = Extent.Nowhere;
        AddRoom(number, collider);
        LookAround(number);
    }

    /// <summary>It leaves everything without a word.</summary>
    public void Hide(int number)
    {
        ref var collider = ref Colliders[number];
        if (collider.IsIgnoring)
        {
            leaver = number;
            ignored.RemoveWhere(concernsLeaver);
            collider.IsIgnoring = false;
        }
        if (collider.IsShown)
        {
            rolls[collider.Layer].Remove(colliderDetails[number].Slot);
            if (collider.IsTrigger)
            {
                RemoveTrigger(number);
            }
            else
            {
                RemoveRoom(number, collider);
                collider.WentOff = true;
                stale.Add(number);
            }
        }
        collider.IsShown = collider.IsBullet = false;
        LetGo(number, ref collider);
    }

    /// <summary>Its shape, its place on the body or the body itself has changed.</summary>
    public void Change(Collider collider) => changed.Add(collider);

    /// <summary>Two colliders pass through each other, or no longer do. Forgotten when either goes off.</summary>
    public void Ignore(int one, int other, bool ignore)
    {
        if (ignore)
        {
            ignored.Add(Pairs.Key(one, other));
            Colliders[one].IsIgnoring = Colliders[other].IsIgnoring = true;
            Disturb(one);
            Disturb(other);
            if (pairs.Find(one, other) is >= 0 and var pair)
            {
                WakeBoth(pairs[pair]);
                pairs.RemoveAt(pair);
            }
        }
        else if (ignored.Remove(Pairs.Key(one, other)) && Colliders[one] is { IsShown: true, IsTrigger: false })
        {
            colliderDetails[one].KnownRoom = Extent.Nowhere;
            LookAround(one);
        }
    }

    private void GrowColliders()
    {
        var size = Colliders.Length * 2;
        var (colliders, handles) = (Colliders, Handles);
        Array.Resize(ref colliders, size);
        Array.Resize(ref handles, size);
        Colliders = colliders;
        Handles = handles;
        Array.Resize(ref colliderDetails, size);
        Array.Resize(ref travels, size);
        Array.Resize(ref moved, size);
        Array.Resize(ref found, size);
    }
}
