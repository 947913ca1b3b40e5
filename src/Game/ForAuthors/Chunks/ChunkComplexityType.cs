namespace Game;

public enum ChunkComplexityType
{
    None = 0,
    Easy = 1,
    Medium = 2,
    Hard = 3,
}
