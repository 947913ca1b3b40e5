namespace Game;

/// <summary>Knows who is near a character, and whom of them it sees. It stands on a node of its own, with a trigger around it.</summary>
public abstract class CharacterActivator : Component, ITouched
{
    /// <summary>What blocks the sight.</summary>
    public uint raycastLayerMask = LayerMask.Sight;

    protected BaseCharacter? connectedCharacter;

    public float StartRadius { get; protected set; }
    public abstract float Radius { get; set; }

    /// <summary>Whoever is nearer is not seen.</summary>
    public abstract float MinRadius { get; set; }
    public Vector3 Position => Node.Position;

    public virtual void Initialize(BaseCharacter character) => connectedCharacter = character;

    public virtual bool IsVisibleEnemy(BaseUnit unit, float distanceMagnitude) => true;

    /// <param name="newMinRadius">0 or less leaves it as it is</param>
    public void SetRadius(float newRadius, float newMinRadius)
    {
        Radius = newRadius;
        if (newMinRadius > 0)
            MinRadius = newMinRadius;
    }

    public virtual void Entered(Collider own, Collider other) { }

    public virtual void Left(Collider own, Collider other) { }
}
