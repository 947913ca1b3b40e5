namespace Game;

/// <summary>How pickups fly out of what dropped them. Metres and seconds.</summary>
public sealed class ResourcesFlySettings : SettingsAssetSingleton<ResourcesFlySettings>
{
    public float flyUpDistanceCoefficient = 0.7f;
    public float flyHeight = 0.5f;
    public float flyDuration = 0.7f;
    public float flyDelay = 0.8f;
    public float delayToDisablePhysics = 5;
    public TweenAnimationInfo scaleAnimationInfo = new();
    public float magnetHeight = 0.5f;
}
