namespace Content;

/// <summary>Something that stands on the land, turned by so many degrees. It looks along +z: 180 turns it to the player.</summary>
/// <param name="Room">Metres round it that stay flat and free; 0 for as much as its collider needs.</param>
public readonly record struct Thing(ITemplate<Node> What, float X, float Z, float Yaw = 0, float Scale = 1, float Room = 0)
{
    public Vector2 At => new(X, Z);

    public float Radius
    {
        get
        {
            if (Room > 0)
                return Room;
            if (What.Sample.GetBelow<BoxCollider>() is not { } box)
                return Scale;
            var size = box.Size * box.Node.WorldScale;
            return Scale * (MathF.Max(size.X, size.Z) / 2 + 0.25f);
        }
    }
}
