namespace Engine;

/// <summary>
/// Lets a figure fall like a cloth doll: a few weights on strings, from which its pose is made. For pictures only; no rule reads it,
/// and without a window nothing of it runs. Sits beside the <see cref="Animator"/>. Needs a skeleton whose limbs are arms, then legs, right ones first.
/// </summary>
public sealed partial class Limp : Component, IFrameStep
{
    private const float RestSeconds = 2.5f, LooseSeconds = 0.12f;

    private Animator animator = null!;
    private Pose last;
    private float fallen, lain;
    private bool isPosed;

    /// <summary>Bones that keep together: hips and chest.</summary>
    public required int[] Trunk { get; init; }

    public required int Head { get; init; }

    /// <summary>Height of the ground in the world, until it rises; where it fell unless said otherwise.</summary>
    public float? Floor { get; set; }

    public bool IsDown { get; private set; }

    /// <summary>From 0, where the moves still hold the body, to 1.</summary>
    internal float Share => IsDown ? MathF.Min(1, fallen / LooseSeconds) : 0;

    /// <summary>Metres a second, by which it is thrown. It may hang on a node that moves by itself: a falling body, a hook, a wave.</summary>
    public void Fall(Vector3 push, Node? on = null)
    {
        hangsOn = on;
        Steps.Rouse(this);
        if (IsDown)
        {
            Push(push);
            return;
        }
        fallen = 0;
        lain = 0;
        isPosed = false;
        if (App.IsDrawn)
            Drop(push);
        IsDown = true;
    }

    public void Push(Vector3 push)
    {
        lain = 0;
        Steps.Rouse(this);
        for (var i = 0; i < Count; i++)
            before[i] -= push * Step;
    }

    /// <summary>Back to what the moves say.</summary>
    public void Rise() => (IsDown, Floor) = (false, null);

    protected override void Wake()
    {
        animator = Node.Need<Animator>();
        animator.Limp = this;
        if (animator.Figure.Skeleton.Limbs.Length < 4)
            throw new InvalidOperationException($"{this} needs two arms and two legs.");
    }

    /// <summary>A new life begins on its feet.</summary>
    protected override void Enable() => Rise();

    void IFrameStep.FrameStep()
    {
        if (!IsDown || !App.IsDrawn || lain > RestSeconds)
        {
            Steps.Doze(this);
            return;
        }
        lain += Clock.FrameSeconds;
        fallen += Clock.FrameSeconds;
        Swing(Clock.FrameSeconds);
        isPosed = false;
    }

    /// <summary>The pose of the fallen body. At rest it keeps to the node, which may sink into the ground with it.</summary>
    internal void Shape(ref Pose pose)
    {
        if (!App.IsDrawn)
            return; // it never fell
        if (!isPosed)
        {
            last = pose;
            Lay(ref last);
            isPosed = true;
        }
        pose.Mix(last, Share, animator.Figure.Skeleton.Bones.Length);
    }

    private void Lay(ref Pose pose)
    {
        var skeleton = animator.Figure.Skeleton;
        var size = skeleton.Size;
        var (hips, shoulders) = ((In(HipR) + In(HipL)) / 2, (In(ShoulderR) + In(ShoulderL)) / 2);
        var up = Vector3.Normalize(shoulders - hips);
        var right = In(ShoulderR) - In(ShoulderL) + In(HipR) - In(HipL);
        var turn = Facing(right, up);
        var back = Quaternion.Conjugate(turn);
        var shift = hips - Vector3.Transform(Middle(2) * size, turn); // where the trunk's own origin has gone
        foreach (var bone in Trunk)
        {
            pose[bone].Turn = turn;
            pose[bone].At = Vector3.Zero;
        }
        var root = skeleton.Bones[Trunk[0]].Pivot * size;
        pose[Trunk[0]].At = (shift + Vector3.Transform(root, turn) - root) / size;
        var neck = skeleton.Bones[Head].Pivot * size;
        pose[Head].Turn = Between(Vector3.UnitY, Vector3.Normalize(ToTrunk(Crown) - neck));
        for (var i = 0; i < 4; i++)
        {
            var limb = skeleton.Limbs[i];
            ref var end = ref pose[limb.Foot < 0 ? limb.Second : limb.Foot];
            end.Hold = 0;
            end.At = (limb.Home < 0 ? In(i + 4) : ToTrunk(i + 4)) / size - limb.End;
            if (limb.Foot >= 0)
                end.Turn = turn;
            if (limb.Holds >= 0 && i == 0)
                pose[limb.Holds].At = ToTrunk(i + 4) / size;
        }

        Vector3 In(int weight) => Node.ToLocalPoint(places[weight]);
        Vector3 ToTrunk(int weight) => Vector3.Transform(In(weight) - shift, back);
    }

    private static Quaternion Facing(Vector3 right, Vector3 up)
    {
        right = Vector3.Normalize(right - up * Vector3.Dot(right, up));
        var front = Vector3.Cross(right, up);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, front.X, front.Y, front.Z, 0, 0, 0, 0, 1));
    }

    private static Quaternion Between(Vector3 from, Vector3 to) =>
        Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1.0001f + Vector3.Dot(from, to)));
}
