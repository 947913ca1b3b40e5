namespace Game;

public sealed class CommonRankData
{
    /// <summary>The badge.</summary>
    public IPicture? mainSprite;

    /// <summary>The plate on the squad field.</summary>
    public IPicture? fieldSprite;
}
