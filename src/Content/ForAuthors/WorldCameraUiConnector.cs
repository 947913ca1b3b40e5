namespace Content;

/// <summary>Lets a panel in the world be pressed through the camera that draws such panels, where a scene has one.</summary>
public sealed class WorldCameraUiConnector : Component
{
    /// <summary>The one on its node, unless set.</summary>
    public WorldPanel? canvas;

    protected override void Wake() => (canvas ?? Node.Need<WorldPanel>()).Camera = CameraController.Instance.WorldUiCamera;
}
