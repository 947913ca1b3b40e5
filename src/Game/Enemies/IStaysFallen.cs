namespace Game;

/// <summary>Who was placed in a level and can fall there once: whoever goes on with the level does not meet him again.</summary>
public interface IStaysFallen
{
    bool HasFallen { get; }

    /// <summary>As if it had happened long ago.</summary>
    void StayAway();
}
