namespace Game;

public enum GameSoundType
{
    None = 0,
    ButtonPress = 1,
}
