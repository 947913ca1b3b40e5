namespace Game;

/// <summary>A body that can fall limp.</summary>
public sealed class ObjectRagdoll : Component
{
    public List<ObjectBone> bones = [];
    public ObjectBone? mainBone;
    public bool isEnableOnStart;

    public event Action? OnCollision;

    public bool IsRagdollEnabled { get; private set; }
    public List<ObjectBone> Bones => bones;
    public ObjectBone? MainBone => mainBone;

    public void EnableRagdoll() => IsRagdollEnabled = true;

    public void DisableRagdoll() => IsRagdollEnabled = false;

    public void ResetBones() { }

    public void MovePosition(Vector3 distance) { }

    public void AddForce(Vector3 force) { }

    private void RaiseCollision() => OnCollision?.Invoke();
}
