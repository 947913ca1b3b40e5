namespace Game;

/// <summary>Stays on the ground, whatever its slope: a downward ray a little ahead of it says where that is.</summary>
public abstract class GroundingObject : Component
{
    /// <summary>Metres of difference from which the pull is strongest.</summary>
    public float maxGravityApplyDistance = 0.5f;

    /// <summary>How far ahead the next ray starts; 0 for the usual way.</summary>
    public float directionDistanceMultiplierOverride;

    protected Body? groundingRigidbody;

    protected override void Wake() => groundingRigidbody = Get<Body>();

    /// <summary>One step. False when there was no ground to pull at.</summary>
    protected bool TryToApplyGravity(Vector3 direction, bool isNeedOverrideYPosition, float overridedYPosition) => false;
}
