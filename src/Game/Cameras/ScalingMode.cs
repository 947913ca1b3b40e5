namespace Game;

/// <summary>How a camera answers to another shape of the screen.</summary>
public enum ScalingMode
{
    LinearScaling = 0,
    LogarithmScaling = 1,
    None = 2,
}
