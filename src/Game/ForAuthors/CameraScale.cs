namespace Game;

public sealed class CameraScale
{
    public required Camera camera;

    /// <summary>Degrees, after the camera was fitted to the screen.</summary>
    public float fieldOfView;
}
