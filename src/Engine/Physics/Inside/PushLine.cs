namespace Engine;

/// <summary>
/// One push along one line between two bodies that may turn. Contacts, rubbing, joints and their limits are all made of these.
/// </summary>
internal struct PushLine
{
    public int A, B;
    /// <summary>For rubbing: the line that presses the two together; −1 for all others.</summary>
    public int Presser;
    /// <summary>For the presser: where it presses.</summary>
    public Vector3 Point;

    public float GiveA, GiveB;
    public Vector3 Line;
    public Vector3 ArmA, ArmB, TurnA, TurnB;

    /// <summary>The push that changes the speed along the line by one metre per second.</summary>
    public float Weight;
    /// <summary>The speed to reach before the bodies move, and the one to leave them with.</summary>
    public float Speed, LastSpeed;
    public float Push, LeastPush, MostPush;

    public static PushLine Between(World world, int a, int b, Vector3 line, Vector3 armA, Vector3 armB)
    {
        ref readonly var one = ref world.Bodies[a];
        ref readonly var other = ref world.Bodies[b];
        var push = new PushLine
        {
            A = a,
            B = b,
            Presser = -1,
            GiveA = one.IsAsleep ? 0 : one.Give,
            GiveB = other.IsAsleep ? 0 : other.Give,
            Line = line,
            ArmA = armA,
            ArmB = armB,
            TurnA = one.IsAsleep ? Vector3.Zero : world.Details[a].TurnGive.Of(armA),
            TurnB = other.IsAsleep ? Vector3.Zero : world.Details[b].TurnGive.Of(armB),
            MostPush = float.MaxValue,
        };
        var give = (push.GiveA + push.GiveB) * line.LengthSquared() + Vector3.Dot(armA, push.TurnA) + Vector3.Dot(armB, push.TurnB);
        push.Weight = give > 0 ? 1 / give : 0;
        return push;
    }

    public readonly float SpeedIn(Motion[] motions)
    {
        ref readonly var a = ref motions[A];
        ref readonly var b = ref motions[B];
        return Vector3.Dot(b.Velocity - a.Velocity, Line) + Vector3.Dot(b.Spin, ArmB) - Vector3.Dot(a.Spin, ArmA);
    }

    public readonly void Give(Motion[] motions, float push)
    {
        ref var a = ref motions[A];
        ref var b = ref motions[B];
        a.Velocity -= Line * (push * GiveA);
        a.Spin -= TurnA * push;
        b.Velocity += Line * (push * GiveB);
        b.Spin += TurnB * push;
    }
}
