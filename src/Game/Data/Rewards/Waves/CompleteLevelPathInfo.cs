namespace Game;

public sealed class CompleteLevelPathInfo
{
    public string? path;
}
