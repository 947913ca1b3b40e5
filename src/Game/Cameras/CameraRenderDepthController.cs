namespace Game;

/// <summary>Stands beside a camera and says whether it also draws depths.</summary>
public sealed class CameraRenderDepthController : Component
{
    public void SetCameraDepth(bool RenderDepth) => Get<Camera>()?.DrawsDepth = RenderDepth;
}
