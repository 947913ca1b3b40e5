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

    public ColliderState[] Colliders { get; private set; } = new ColliderState[64];
    private ColliderDetails[] colliderDetails = new ColliderDetails[64];
    public Collider[] Handles { get; private set; } = new Collider[64];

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
        if (collider.IsTrigger)
        {
            AddFeeler(number);
            return;
        }
        collider.Room = collider.Solid.Extent;
        details.KnownRoom = Extent.Nowhere;
        travels[number] = default;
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
                RemoveFeeler(number);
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

    private void FitChanged()
    {
        for (var next = 0; next < changed.Count; next++)
        {
            var handle = changed[next];
            handle.IsChanged = false;
            ref var collider = ref Colliders[handle.Number];
            if (!collider.IsShown && !collider.IsBullet)
                continue;
            if (handle.Body != (collider.Body == Fixed ? null : Carriers[collider.Body]))
            {
                Hide(handle.Number);
                Show(handle.Number);
                continue;
            }
            Fit(handle.Number, ref collider);
            Weigh(collider.Body);
            if (collider.IsBullet || collider.IsTrigger)
                continue;
            MakeRoom(handle.Number, ref collider, collider.Solid.Extent);
            collider.IsRefitted = true;
            stale.Add(handle.Number);
        }
        changed.Clear();
    }

    /// <summary>Reads shape and place from the component and its node.</summary>
    private void Fit(int number, ref ColliderState collider)
    {
        var handle = Handles[number];
        var node = handle.Node;
        var shape = handle.ShapeAt(node.WorldScale);
        var (offset, tilt) = (node.ToWorldPoint(handle.Centre), node.Rotation);
        if (collider.Body != Fixed)
        {
            var holder = Carriers[collider.Body].Node;
            var back = Quaternion.Conjugate(holder.Rotation);
            offset = Vector3.Transform(offset - holder.Position, back);
            tilt = holder == node ? Quaternion.Identity : back * tilt;
        }
        ref var body = ref Bodies[collider.Body];
        var slant = MathF.Abs(offset.X) + MathF.Abs(offset.Z) + MathF.Abs(tilt.X) + MathF.Abs(tilt.Z);
        collider.IsAxial = shape.Form == Form.Round && slant < 1e-5f;
        collider.Arm = Vector3.Transform(offset, body.Rotation);
        collider.Solid = Solid.Of(shape, body.Position + collider.Arm, body.Rotation * tilt);
        ref var details = ref colliderDetails[number];
        (details.Shape, details.Offset, details.Tilt) = (shape, offset, tilt);
        CheckRoom(number, collider.Solid.Extent);
    }

    /// <summary>Joins the body that carries it.</summary>
    private void Hold(int number, ref ColliderState collider)
    {
        collider.Body = Fixed;
        if (Handles[number].Body is not { } holder)
            return;
        holder.Load(1);
        collider.Body = holder.Number;
        ref var link = ref Bodies[holder.Number].FirstCollider;
        while (collider.IsTrigger && link > 0 && !Colliders[link].IsTrigger)
            link = ref Colliders[link].Next;
        collider.Next = link;
        link = number;
    }

    private void LetGo(int number, ref ColliderState collider)
    {
        if (collider.Body == Fixed)
            return;
        ref var link = ref Bodies[collider.Body].FirstCollider;
        while (link != number)
            link = ref Colliders[link].Next;
        link = collider.Next;
        var holder = Carriers[collider.Body];
        collider.Body = Fixed;
        Weigh(holder.Number);
        holder.Load(-1);
    }

    private void GrowColliders()
    {
        var size = Colliders.Length * 2;
        var (colliders, handles) = (Colliders, Handles);
        Array.Resize(ref colliders, size);
        Array.Resize(ref handles, size);
        (Colliders, Handles) = (colliders, handles);
        Array.Resize(ref colliderDetails, size);
        Array.Resize(ref travels, size);
        Array.Resize(ref moved, size);
        Array.Resize(ref found, size);
    }
}
