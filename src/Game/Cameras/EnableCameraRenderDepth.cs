namespace Game;

/// <summary>Stands on whatever looks right only with the camera's picture of depths. The last one switched on or off decides for all.</summary>
public class EnableCameraRenderDepth : Component, IQualityOptimiser
{
    private bool isCanEnable;

    public virtual void OnQualityLevelChanged(QualityLevelType type) => AdjustToQualityLevel();

    /// <summary>Without any rules about quality it is allowed.</summary>
    public void AdjustToQualityLevel()
    {
        isCanEnable = QualitySettingsSetuper.GetCurrentQualitySettingsInfo()?.isCanEnableCameraDepth ?? true;
        CameraController.Instance.EnableCameraRenderDepth(isCanEnable);
    }

    protected override void Enable()
    {
        AdjustToQualityLevel();
        QualitySettingsManager.SubscribeToQualityChange(this);
    }

    protected override void Disable()
    {
        if (CameraController.IsInstanceExist)
            CameraController.Instance.EnableCameraRenderDepth(false);
        QualitySettingsManager.UnsubscribeToQualityChange(this);
    }
}
