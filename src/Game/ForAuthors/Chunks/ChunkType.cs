namespace Game;

public enum ChunkType
{
    Game = 0,
    Bonus = 1,
}
