namespace Game;

public sealed class PackLabelInfo
{
    public string? multiplayerText;
}
