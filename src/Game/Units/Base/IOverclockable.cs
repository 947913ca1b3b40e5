namespace Game;

/// <summary>A unit whose speed can be changed.</summary>
public interface IOverclockable
{
    float SpeedCoefficient { get; }

    /// <summary>Metres a second.</summary>
    float Speed { get; }

    /// <summary>Where to change it.</summary>
    PassingChanges Changes { get; }
}
