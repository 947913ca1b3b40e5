namespace Engine;

/// <summary>A component that acts each frame when the cameras stand.</summary>
public interface ILateStep
{
    void LateStep();
}
