namespace Game;

/// <summary>The pieces of something, which lie still until it breaks.</summary>
public sealed class BreakableObject : Component
{
    public List<Body> allBodies = [];
    public List<Collider> allColliders = [];

    /// <param name="force">on each piece, for one step</param>
    public void Break(Vector3 force)
    {
        foreach (var body in allBodies)
            Push(body, force);
        SwitchColliders(true);
    }

    /// <summary>Away from the middle.</summary>
    /// <param name="additionalVector">added to each direction, whose length is 1</param>
    public void BreakSpherically(float magnitude, Vector3 additionalVector = default)
    {
        foreach (var body in allBodies)
            Push(body, ((body.Node.Position - Node.Position).ToDirection() + additionalVector).ToDirection() * magnitude);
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

    private void SwitchColliders(bool areOn)
    {
        foreach (var collider in allColliders)
            collider.IsOn = areOn;
    }
}
