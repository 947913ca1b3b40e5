namespace Engine;

/// <summary>A component that acts each frame, after physics and animation.</summary>
public interface IFrameStep
{
    void FrameStep();
}
