namespace Engine;

/// <summary>A component that acts every 0.02 s of game time, before the simulation moves on.</summary>
public interface IPhysicsStep
{
    void PhysicsStep();
}
