namespace Game;

/// <summary>Somebody whom a blast, a blow or a fire has found, by one of his colliders.</summary>
public readonly record struct Victim(Collider Collider, IAffectedByBullet Affected)
{
    public Vector3 Position => Collider.Node.Position;

    /// <summary>Those before him may have taken him along.</summary>
    public bool Exists() => Collider.Exists() && Affected.Exists();
}
