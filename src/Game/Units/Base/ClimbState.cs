namespace Game;

public enum ClimbState
{
    None = 0,
    Climbing = 1,
}
