namespace Game;

/// <summary>Breaks when somebody drives into it.</summary>
public interface IBreakableByVehicle
{
    void Break(bool isEnemy, Node vehicleTransform);
}
