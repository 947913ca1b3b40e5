namespace Game;

/// <summary>
/// Fits angles of view to the shape of the screen: a taller one shows as much from side to side, a broader one as much from top to bottom.
/// </summary>
public sealed class VirtualCameraScale : Component
{
    private const float NORMAL_RESOLUTION = 16f / 9, ACCURACY = 0.3f;

    /// <summary>Unless set, all on its node and below it.</summary>
    public List<VirtualCameraScaleInfo> mainCameras = [];
    public ScalingMode scalingMode = ScalingMode.LogarithmScaling;

    /// <summary>With this one the width of the view stays the same to a hundredth.</summary>
    public float logBase = 2.5f;

    /// <summary>Broad screens have a rule of their own.</summary>
    public bool isCustomTabletScaling = true;
    public ScalingMode tabletsScalingMode = ScalingMode.None;
    public float tabletLogBase = 2.5f;

    public enum ScalingMode
    {
        LinearScaling = 0,
        LogarithmScaling = 1,
        None = 2,
    }

    protected override void Wake()
    {
        if (mainCameras.Count == 0)
            mainCameras.AddRange(Node.GetAllBelow<VirtualCamera>(alsoInactive: true).Select(static camera => new VirtualCameraScaleInfo(camera)));
        Scale();
        View.Changed += Scale;
    }

    protected override void Destroyed() => View.Changed -= Scale;

    /// <summary>From the authored angles, as the window may change its shape often.</summary>
    private void Scale()
    {
        var height = View.Size.Y / View.Size.X;
        var isTablet = isCustomTabletScaling && height < NORMAL_RESOLUTION - ACCURACY;
        var factor = isTablet
            ? GetFactor(tabletsScalingMode, tabletLogBase, height / NORMAL_RESOLUTION) : GetFactor(scalingMode, logBase, height / NORMAL_RESOLUTION);
        foreach (var info in mainCameras)
            info.Scale(factor);
    }

    private static float GetFactor(ScalingMode mode, float logBase, float ratio) => mode switch
    {
        ScalingMode.LinearScaling => ratio,
        ScalingMode.LogarithmScaling when ratio >= 1 => MathF.Log(ratio, logBase) + 1,
        _ => 1,
    };

    public sealed class VirtualCameraScaleInfo(VirtualCamera camera)
    {
        private readonly float authored = camera.Lens;

        public readonly VirtualCamera camera = camera;

        /// <summary>The angle of view that fits.</summary>
        public float fieldOfView = camera.Lens;

        internal void Scale(float factor) => camera.Lens = fieldOfView = authored * factor;
    }
}
