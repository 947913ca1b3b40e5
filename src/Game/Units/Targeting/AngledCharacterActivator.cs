namespace Game;

/// <summary>Sees only what is in front of it.</summary>
public abstract class AngledCharacterActivator : CharacterActivator
{
    /// <summary>Degrees to either side; 0 or less for all around.</summary>
    public abstract float DeactivateAngle { get; set; }

    public void SetDeactivateAngle(float angle) => DeactivateAngle = angle;
}
