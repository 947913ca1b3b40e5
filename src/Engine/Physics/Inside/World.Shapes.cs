namespace Engine;

/// <summary>What colliders look like, and whose they are.</summary>
internal sealed partial class World
{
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
            if (collider.IsTrigger)
                Disturb(handle.Number);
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
        var offset = node.ToWorldPoint(handle.Centre);
        var tilt = node.Rotation;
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
        details.Shape = shape;
        details.Offset = offset;
        details.Tilt = tilt;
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
        ref var body = ref Bodies[holder.Number];
        ref var link = ref body.FirstCollider;
        while (collider.IsTrigger && link != body.FirstTrigger)
            link = ref Colliders[link].Next;
        collider.Next = link;
        link = number;
        if (collider.IsTrigger)
            body.FirstTrigger = number;
    }

    private void LetGo(int number, ref ColliderState collider)
    {
        if (collider.Body == Fixed)
            return;
        ref var body = ref Bodies[collider.Body];
        ref var link = ref body.FirstCollider;
        while (link != number)
            link = ref Colliders[link].Next;
        link = collider.Next;
        if (body.FirstTrigger == number)
            body.FirstTrigger = collider.Next;
        var holder = Carriers[collider.Body];
        collider.Body = Fixed;
        Weigh(holder.Number);
        holder.Load(-1);
    }
}
