namespace Game;

/// <summary>Breaks when somebody drives into it.</summary>
public interface IBreakableByVehicle
{
    /// <param name="vehicleTransform">null when a shot did it</param>
    void Break(bool isEnemy, Node? vehicleTransform);
}
