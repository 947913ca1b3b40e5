namespace Engine;

/// <summary>Leads one bone away from what the moves say. Hangs on or below the figure's node.</summary>
public abstract class BoneGuide : Component
{
    public required int Bone { get; init; }

    protected Animator Animator { get; private set; } = null!;

    /// <summary>Pivot: the bone's own at rest. Bone: from its rest to its place, both in the figure's space.</summary>
    internal abstract void Bend(Vector3 pivot, ref Matrix4x4 bone);

    protected override void Wake()
    {
        Animator = Node.GetAbove<Animator>() ?? throw new InvalidOperationException($"{this} needs an Animator on its node or above.");
        Animator.Add(this);
    }

    protected override void Destroyed() => Animator?.Remove(this);
}
