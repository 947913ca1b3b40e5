namespace Game;

/// <summary>A unit whose speed can be changed.</summary>
public interface IOverclockable
{
    float SpeedCoefficient { get; set; }

    /// <summary>Metres a second.</summary>
    float Speed { get; }
}
