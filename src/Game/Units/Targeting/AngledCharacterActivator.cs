namespace Game;

/// <summary>Sees only what is in front of its owner.</summary>
public abstract class AngledCharacterActivator : CharacterActivator
{
    /// <summary>Degrees to either side; 0 or less for all around.</summary>
    public float DeactivateAngle { get; set; }

    public void SetDeactivateAngle(float angle) => DeactivateAngle = angle;

    public override bool IsVisibleEnemy(BaseUnit unit, float distanceMagnitude) =>
        (DeactivateAngle <= 0 || IsInFront(unit)) && base.IsVisibleEnemy(unit, distanceMagnitude);

    private bool IsInFront(BaseUnit unit)
    {
        var way = (unit.Position - connectedCharacter!.Position) with { Y = 0 };
        return way.AngleTo(connectedCharacter.Node.Forward) <= DeactivateAngle;
    }
}
