namespace Game;

/// <summary>Sees only what is in front of its owner.</summary>
public abstract class AngledCharacterActivator : CharacterActivator
{
    /// <summary>So that exactly beside it still counts as in front.</summary>
    private const float Slack = 1e-6f;

    private float leastCosine;

    /// <summary>Degrees to either side; 0 or less for all around.</summary>
    public float DeactivateAngle
    {
        get;
        set
        {
            field = value;
            leastCosine = value < 180 ? MathF.Cos(float.DegreesToRadians(value)) - Slack : -2;
        }
    }

    public void SetDeactivateAngle(float angle) => DeactivateAngle = angle;

    public override bool IsVisibleEnemy(BaseUnit unit, float distanceMagnitude) =>
        (DeactivateAngle <= 0 || IsInFront(unit)) && base.IsVisibleEnemy(unit, distanceMagnitude);

    private bool IsInFront(BaseUnit unit)
    {
        var way = (unit.Position - connectedCharacter!.Position) with { Y = 0 };
        return Vector3.Dot(way, connectedCharacter.Forward) >= leastCosine * way.Length();
    }
}
