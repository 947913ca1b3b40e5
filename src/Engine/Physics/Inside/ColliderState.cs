namespace Engine;

/// <summary>What every step reads of most colliders, the first things most often.</summary>
internal struct ColliderState
{
    public int Body, Next;
    public int Layer;

    public bool IsTrigger;
    /// <summary>On, and found by others.</summary>
    public bool IsShown;
    /// <summary>On, but solid and swept: it looks for others, and nobody finds it.</summary>
    public bool IsBullet;
    /// <summary>Round and on the body's upright axis: it may turn about that without a change.</summary>
    public bool IsAxial;
    /// <summary>It outgrew its room since the last search.</summary>
    public bool HasMoved;
    /// <summary>It went off since the last step: its pairs are to be forgotten without a word.</summary>
    public bool WentOff;
    /// <summary>Its shape has changed since the last step.</summary>
    public bool IsRefitted;
    /// <summary>Some pairs with it are ignored.</summary>
    public bool IsIgnoring;

    /// <summary>A little larger than the collider, so that most steps need no new search for neighbours.</summary>
    public Extent Room;
    /// <summary>The way from the body to the middle, as the body is turned now.</summary>
    public Vector3 Arm;
    public Solid Solid;
}

/// <summary>What is asked of a collider when it comes, goes, turns or changes.</summary>
internal struct ColliderDetails
{
    /// <summary>Its slot on the layer's roll and, for a trigger, its place among the triggers.</summary>
    public int Slot, Place;
    /// <summary>The step after which it appeared.</summary>
    public long Appeared;
    /// <summary>Its room at the last search: whoever met that one is a known neighbour.</summary>
    public Extent KnownRoom;

    public Shape Shape;
    public Vector3 Offset;
    public Quaternion Tilt;
}

/// <summary>How far a collider has come, in metres: tells which pairs cannot have met since they were last looked at.</summary>
internal struct Travel
{
    /// <summary>Up to now, and in the coming step.</summary>
    public float Gone, Coming;

    public readonly float Total => Gone + Coming;
}
