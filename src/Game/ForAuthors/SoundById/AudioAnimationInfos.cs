namespace Game;

/// <summary>How a sound fades in and out.</summary>
public sealed class AudioAnimationInfos
{
    public TweenAnimationInfo enableAudioAnimationInfo = new(), disableAudioAnimationInfo = new();
}
