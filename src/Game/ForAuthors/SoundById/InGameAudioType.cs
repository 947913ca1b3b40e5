namespace Game;

public enum InGameAudioType
{
    Sound = 0,
    Background = 1,
}
