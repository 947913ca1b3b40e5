namespace Engine;

/// <summary>
/// The part of a body that the solver reads and writes many times a step.
/// Kept as four numbers each, which processors load and store as one; three would cost them a pause.
/// </summary>
internal struct Motion
{
    private Vector4 velocity, spin;

    public Vector3 Velocity { readonly get => velocity.AsVector3(); set => velocity = value.AsVector4(); }
    public Vector3 Spin { readonly get => spin.AsVector3(); set => spin = value.AsVector4(); }
}

/// <summary>What every step reads of every body that is awake. Kept small, so that all of them stay near the processor.</summary>
internal struct BodyState
{
    public Vector3 Position;
    public Quaternion Rotation;
    /// <summary>Velocity gathered since the last step.</summary>
    public Vector3 Push;
    public float Drag;
    /// <summary>1 / mass; 0 for what nobody can push.</summary>
    public float Give;
    /// <summary>How much it has moved of late, from 1 down to nothing.</summary>
    public float Unrest;
    /// <summary>The chain of its colliders begins here and goes on in <see cref="ColliderState.Next"/>. Triggers come last.</summary>
    public int FirstCollider, FirstTrigger;

    public Axes Turns;
    public bool IsOn, IsAsleep, HasGravity, HasGoal, IsSwept, IsBlended, IsShownBetween;
    /// <summary>It may turn about its upright axis without a change for anybody.</summary>
    public bool IsAxial;
    /// <summary>Kinematic, or its component is off.</summary>
    public bool IsHeld;
    /// <summary>See <see cref="Body.IsBraced"/>.</summary>
    public bool IsBraced;
    /// <summary>See <see cref="Body.IsLeading"/>.</summary>
    public bool IsLeading;
    /// <summary>Among those who are awake, or were in the last step.</summary>
    public bool IsListed;
    /// <summary>A bullet that got no farther in the last step than <see cref="BodyDetails.Reach"/>.</summary>
    public bool HasStruck;

    public readonly bool CanTurn => Turns != Axes.None && Give > 0;
}

/// <summary>What a step needs of few bodies: of those that tumble, strike, are ordered about or drawn.</summary>
internal struct BodyDetails
{
    public Vector3 SpinPush;
    public float SpinDrag, MostSpin, Mass;
    /// <summary>1 / inertia about the body's own axes, and the same as a matrix about the world's.</summary>
    public Vector3 OwnTurnGive;
    public TurnGive TurnGive;
    public Vector3 Centre;
    public bool HasOwnCentre;

    /// <summary>How far a bullet got that has struck, as a share of its way, and the collider that it struck there.</summary>
    public float Reach;
    public Vector3 ReachNormal;
    public int Struck;

    public Vector3 Goal;
    public Quaternion GoalRotation;

    /// <summary>Where it was a step ago, and where its node is shown: only for blended bodies.</summary>
    public Vector3 LastPosition, ShownPosition;
    public Quaternion LastRotation, ShownRotation;
}

/// <summary>How easily a body turns about the world's axes: a symmetric matrix.</summary>
internal struct TurnGive
{
    public Vector3 X, Y, Z;

    public readonly Vector3 Of(Vector3 push) => X * push.X + Y * push.Y + Z * push.Z;

    public static TurnGive From(Vector3 own, Quaternion rotation, Axes free)
    {
        var x = Vector3.Transform(Vector3.UnitX, rotation);
        var y = Vector3.Transform(Vector3.UnitY, rotation);
        var z = Vector3.Transform(Vector3.UnitZ, rotation);
        var open = new Vector3((free & Axes.X) != 0 ? 1 : 0, (free & Axes.Y) != 0 ? 1 : 0, (free & Axes.Z) != 0 ? 1 : 0);
        Vector3 Column(float a, float b, float c) => (x * (own.X * a) + y * (own.Y * b) + z * (own.Z * c)) * open;
        return new TurnGive
        {
            X = Column(x.X, y.X, z.X) * open.X,
            Y = Column(x.Y, y.Y, z.Y) * open.Y,
            Z = Column(x.Z, y.Z, z.Z) * open.Z,
        };
    }
}
