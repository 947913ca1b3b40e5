namespace Game;

/// <summary>Which of the player's switches a sound obeys.</summary>
public enum SoundType
{
    Common = 0,
    Music = 1,
}
