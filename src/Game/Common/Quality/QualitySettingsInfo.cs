namespace Game;

public sealed class QualitySettingsInfo : BaseQualitySettingsInfo
{
    /// <summary>Cameras may be asked for a picture of depths.</summary>
    public bool isCanEnableCameraDepth = true;
}
