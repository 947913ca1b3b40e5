namespace Game;

/// <summary>The loose pieces of something broken. They lie still until it breaks.</summary>
public sealed class BreakableObject : Component
{
    public List<Body> allBodies = [];
    public List<Collider> allColliders = [];

    /// <param name="force">newtons for one step, on each piece</param>
    public void Break(Vector3 force)
    {
        foreach (var body in allBodies)
            Push(body, force);
        SwitchColliders(true);
    }

    /// <summary>Every piece flies away from the middle.</summary>
    /// <param name="additionalVector">bends all directions towards it</param>
    public void BreakSpherically(float magnitude, Vector3 additionalVector = default)
    {
        foreach (var body in allBodies)
            Push(body, ((body.Position - Node.Position).ToDirection() + additionalVector).ToDirection() * magnitude);
        SwitchColliders(true);
    }

    public void DisablePhysics()
    {
        foreach (var body in allBodies)
            body.IsKinematic = true;
        SwitchColliders(false);
    }

    private static void Push(Body body, Vector3 force)
    {
        body.IsKinematic = false;
        body.AddForce(force);
    }

    private void SwitchColliders(bool isOn)
    {
        foreach (var collider in allColliders)
            collider.IsOn = isOn;
    }
}
