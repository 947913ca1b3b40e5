namespace Game;

/// <summary>Shows the signs of a place only while it is in the picture.</summary>
public sealed class ShowHideInCameraView : Component, IFrameStep
{
    public List<BaseAnimation> baseAnimations = [];

    private bool isShow;

    void IFrameStep.FrameStep()
    {
        if (CameraController.Instance.IsInCameraBounds(Node.Position) == isShow)
            return;
        isShow = !isShow;
        if (isShow)
            baseAnimations.Show();
        else
            baseAnimations.Hide();
    }
}
