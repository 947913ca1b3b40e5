namespace Game;

public enum MenuPartType
{
    None = 0,
    Shop = 1,
    Game = 2,
    Squad = 3,
    Towers = 4,
}
