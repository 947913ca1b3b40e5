namespace Content;

/// <summary>Shows the player a place that lies out of his sight, from above.</summary>
internal sealed class DistantView
{
    private const float Degrees = 48;

    private readonly VirtualCamera camera;

    /// <param name="metres">to the place</param>
    public DistantView(Node owner, float metres)
    {
        camera = new VirtualCamera { Offset = VirtualCamera.Above(Degrees, metres), Lag = 0 };
        owner.Children.Add(new Node("Distant view")
        {
            Components = { new VirtualCameraScale() },
            Children = { new Node("Eye") { IsOn = false, LocalAngles = new Vector3(Degrees, 0, 0), Components = { camera } } },
        });
    }

    public void Show(Node place, float seconds)
    {
        camera.Follow = place;
        CloseUp.Show(camera, seconds);
    }
}
