namespace Game;

/// <summary>Can be lifted off the ground.</summary>
public interface IClimbable
{
    event Action<IClimbable>? OnClimbingDisabled;

    ClimbState ClimbState { get; set; }
    Vector3 Position { get; }

    void Climb(float height);
}
