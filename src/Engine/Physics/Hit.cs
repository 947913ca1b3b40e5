namespace Engine;

/// <summary>The first thing that a ray met.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    /// <summary>False for a ray that met nothing, and once the thing is gone.</summary>
    public bool Exists() => Collider.Exists();
}
