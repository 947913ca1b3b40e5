namespace Game;

/// <summary>Where the squad gets into a vehicle.</summary>
public class VehicleActivator : Component
{
    /// <summary>The squad has boarded a vehicle that it paid for with an advertisement or a ticket.</summary>
    public event Action? OnRewardedVehicleUsed;

    protected void RaiseRewardedVehicleUsed() => OnRewardedVehicleUsed?.Invoke();
}
