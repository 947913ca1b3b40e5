namespace Content;

/// <summary>Lets be seen and heard how a vehicle comes down, runs somebody over, and stands still without fuel.</summary>
internal sealed class Jolts(VehicleUnit vehicle, Template<EffectHandler> landing) : Component
{
    protected override void Wake()
    {
        vehicle.OnLand += () => Glimpse.Of(landing, vehicle.Position);
        vehicle.OnRunOver += static enemy => Glimpse.Of(VehicleEffects.Bump, enemy.Position);
        vehicle.fuel?.OnFuelEnd += () => VehicleSounds.RunsDry.PlayAt(vehicle.Position);
    }
}
