namespace Content;

/// <summary>What the squad can ride, each with the place where it gets in.</summary>
public static partial class Vehicles
{
    /// <summary>Without the places where the squad gets in: developers put it right into one.</summary>
    public static List<ITemplate<VehicleUnit>> Alone =>
        [Leave(Car), Leave(Snowmobile), Leave(Tank), Leave(ModernTank), Leave(Carrier), Leave(GunBoat), Leave(Robot)];

    private static Template<VehicleUnit> Leave<T>(Template<T> place) where T : VehicleActivator =>
        new(place.Name.Replace("Place", ""), () => place.Build().Need<T>().vehicleUnit.Node);

    /// <summary>It is not repaired, and the same one comes back from the sky.</summary>
    private static HealthSettings HealthOf(float points) => new() { healthPoints = points, canHeal = false, canRespawn = false, isNeedDestroy = false };
}
