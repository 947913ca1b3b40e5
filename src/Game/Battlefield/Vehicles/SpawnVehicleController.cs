namespace Game;

/// <summary>Brings vehicles to the level, one after the other.</summary>
public class SpawnVehicleController : Component
{
    static SpawnVehicleController() => App.AtReset(static () => OnVehicleActivatorCreated = null);

    public static event Action<VehicleActivator>? OnVehicleActivatorCreated;

    protected static void RaiseVehicleActivatorCreated(VehicleActivator activator) => OnVehicleActivatorCreated?.Invoke(activator);
}
