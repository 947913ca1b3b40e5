namespace Game;

/// <summary>Shows words in the player's language.</summary>
public interface ITranslated
{
    /// <summary>Again, for a player who has chosen another language.</summary>
    void Translate();
}
