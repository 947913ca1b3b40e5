namespace Game;

/// <summary>
/// A body that can fall limp. Its bones fall by themselves; where a <see cref="Limp"/> draws the body, one of them is enough, and the rest hangs on it.
/// </summary>
public sealed class ObjectRagdoll : Component
{
    /// <summary>Found by themselves below.</summary>
    public List<ObjectBone> bones = [];

    /// <summary>The one that may fall alone, and on which a drawn body hangs.</summary>
    public ObjectBone? mainBone;
    public bool isEnableOnStart;
    public Limp? limp;

    /// <summary>One of the bones has struck something.</summary>
    public event Action? OnCollision;

    public bool IsRagdollEnabled { get; private set; }
    public List<ObjectBone> Bones => bones;
    public ObjectBone? MainBone => mainBone;

    public void EnableRagdoll()
    {
        if (IsRagdollEnabled)
            return;
        IsRagdollEnabled = true;
        foreach (var bone in bones)
            bone.EnableRagdoll();
        limp?.Fall(Vector3.Zero, mainBone?.Node);
    }

    /// <summary>The dead stay as they lie.</summary>
    public void DisableRagdoll()
    {
        if (!IsRagdollEnabled)
            return;
        IsRagdollEnabled = false;
        foreach (var bone in bones)
            bone.DisableRagdoll();
        if (limp?.Get<Animator>() is { IsOn: true })
            limp.Rise();
    }

    /// <summary>Back to how it stood.</summary>
    public void ResetBones()
    {
        foreach (var bone in bones)
            bone.ResetBone();
        limp?.Rise();
    }

    public void MovePosition(Vector3 distance)
    {
        foreach (var bone in bones)
            bone.MovePosition(distance);
    }

    /// <summary>On each bone.</summary>
    public void AddForce(Vector3 force)
    {
        foreach (var bone in bones)
            bone.AddForce(force, bone.Node.Position);
        if (mainBone?.MainRigidbody is { } body)
            limp?.Push(force / body.Mass * Clock.PhysicsStep);
    }

    /// <summary>Out of a vehicle that is lost.</summary>
    public void ThrowOut(Vector3 force)
    {
        EnableRagdoll();
        AddForce(force);
        Get<Animator>()?.IsOn = false;
    }

    public void SeatAgain()
    {
        DisableRagdoll();
        ResetBones();
        Get<Animator>()?.IsOn = true;
    }

    /// <summary>For bodies whose pose was changed after they woke.</summary>
    public void SaveStartBonePositions()
    {
        foreach (var bone in bones)
            bone.SaveStartBonePositions();
    }

    protected override void Wake()
    {
        if (bones.Count == 0)
            Node.GetAllBelow(bones, alsoInactive: true);
        foreach (var bone in bones)
            bone.OnCollision += () => OnCollision?.Invoke();
        IsRagdollEnabled = !isEnableOnStart; // so that the switch below reaches every bone
        if (isEnableOnStart)
            EnableRagdoll();
        else
            DisableRagdoll();
    }
}
