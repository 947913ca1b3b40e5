namespace Game;

/// <summary>Can be thrown up.</summary>
public interface IPunchable : IClimbable
{
    float PunchForce { get; }
    bool IsReadyToPunch { get; }
}
