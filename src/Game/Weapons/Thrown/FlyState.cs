namespace Game;

public enum FlyState
{
    None = 0,
    FlyAway = 1,
    Return = 2,
}
