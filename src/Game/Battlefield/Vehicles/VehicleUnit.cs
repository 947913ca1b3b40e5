namespace Game;

/// <summary>What the squad can ride.</summary>
public class VehicleUnit : FollowerPlayer
{
    /// <summary>As in "modern_tank": reports know the vehicle by it.</summary>
    public string vehicleKey = "";

    public string UnitKey => vehicleKey;
}
