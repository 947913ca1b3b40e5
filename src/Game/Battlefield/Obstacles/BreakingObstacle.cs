namespace Game;

/// <summary>The pieces of something that a shot has broken. They stay where they fall.</summary>
public sealed class BreakingObstacle : Component
{
    /// <summary>Found by themselves below.</summary>
    public List<Body> bodies = [];
    public List<Collider> colliders = [];

    private readonly List<Vector3> startBoneLocalPositions = [];
    private readonly List<Quaternion> startBoneLocalRotations = [];
    private bool isInitialized;

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        if (bodies.Count == 0)
            FindAll();
        foreach (var body in bodies)
        {
            startBoneLocalPositions.Add(body.Node.LocalPosition);
            startBoneLocalRotations.Add(body.Node.LocalRotation);
        }
    }

    public void EnablePhysic(bool isOn)
    {
        foreach (var body in bodies)
            body.IsKinematic = !isOn;
        foreach (var collider in colliders)
            collider.IsOn = isOn;
    }

    public void Break()
    {
        Initialize();
        EnablePhysic(true);
    }

    public void Explode(float force, Vector3 position, float radius)
    {
        foreach (var body in bodies)
            body.AddBlast(position, force, radius);
    }

    /// <summary>Whole again.</summary>
    public void ResetBones()
    {
        Initialize();
        for (var i = 0; i < bodies.Count; i++)
            (bodies[i].Node.LocalPosition, bodies[i].Node.LocalRotation) = (startBoneLocalPositions[i], startBoneLocalRotations[i]);
    }

    /// <summary>For templates: takes all that its node and those below hold.</summary>
    public void FindAll()
    {
        bodies = Node.GetAllBelow<Body>();
        colliders = Node.GetAllBelow<Collider>();
    }
}
