namespace Engine;

/// <summary>A component that hears when a solid collider on its own node strikes another solid one.</summary>
public interface ICollided
{
    void Struck(in Collision collision);
}
