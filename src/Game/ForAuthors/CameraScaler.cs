namespace Game;

/// <summary>Widens the view of cameras on taller screens, so that they show as much from side to side.</summary>
public sealed class CameraScaler : Component
{
    private const float NORMAL_RESOLUTION = 1.7777778f;

    public List<CameraScale> mainCameras = [];
    public ScalingMode scalingMode;
    public float logBase = 2;

    /// <summary>Of the fitted views: zooms.</summary>
    public float ScaleMultiplier
    {
        set
        {
            foreach (var scale in mainCameras)
                scale.camera.Lens = scale.fieldOfView * value;
        }
    }

    public void SetScaledFov(Camera camera, float fov)
    {
        camera.Lens = fov;
        Fit(camera);
    }

    protected override void Wake()
    {
        foreach (var scale in mainCameras)
        {
            Fit(scale.camera);
            scale.fieldOfView = scale.camera.Lens;
        }
    }

    private void Fit(Camera camera)
    {
        var tallness = View.Size.Y / View.Size.X / NORMAL_RESOLUTION;
        var factor = scalingMode switch
        {
            ScalingMode.LinearScaling => tallness,
            ScalingMode.LogarithmScaling when tallness >= 1 => MathF.Log(tallness, logBase) + 1,
            _ => 1,
        };
        if (camera.FlatSize > 0)
            camera.FlatSize *= factor;
        else
            camera.Lens *= factor;
    }
}
