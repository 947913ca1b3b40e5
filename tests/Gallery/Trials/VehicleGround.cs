using static Gallery.SquadGround;

namespace Gallery;

/// <summary>A vehicle comes down, the squad gets in, and drives about among those who only bear it.</summary>
internal static class VehicleGround
{
    private static readonly Vector3 place = new(0, 0, 12);

    private static readonly Moment[] driving =
    [
        Steer(0.2f, 0, 1), Steer(0.6f, 0, 0),
        Steer(7, 0, 1), Steer(8, 1, 0.2f), Steer(8.7f, 0, -1), Steer(9.4f, -1, 0),
        Steer(10.4f, -0.6f, 1), Steer(11.2f, 1, 0.3f), Steer(12.4f, 0, -1), Steer(13.2f, 0, 0),
    ];

    private static readonly Moment[] losing = [.. driving[..5], new(9, static squad => squad.KillAllPlayers())];
    private static readonly Moment[] empty = [.. driving[..5], new(9, static _ => Scenes.Find<VehicleUnit>()!.Abandon())];

    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Car ride", Vehicles.Car, driving, 30), Of("Car ride, near", Vehicles.Car, driving, 11), Of("Car is lost", Vehicles.Car, losing, 11),
        Of("Car without fuel", Vehicles.Car, empty, 11),
        Of("Snowmobile ride", Vehicles.Snowmobile, driving, 11),
        Of("Tank ride", Vehicles.Tank, driving, 11), Of("Modern tank ride", Vehicles.ModernTank, driving, 11),
        Of("Robot ride", Vehicles.Robot, driving, 14), Of("Carrier ride", Vehicles.Carrier, driving, 11),
    ];

    private static Exhibit Of(string name, ITemplate<VehicleActivator> vehicle, Moment[] script, float lens) => new("trial", name, () =>
        [.. SquadGround.Build(3, script, lens), new("Vehicle") { Components = { new Delivery(vehicle) } }]) { BestMoment = 10 };

    private sealed class Delivery(ITemplate<VehicleActivator> vehicle) : Component
    {
        protected override void Start()
        {
            SaveManager.UnlockedVehicleUnits = [.. Enum.GetValues<VehicleType>()]; // no close-up
            vehicle.Create(place, Turning.FromYaw(0)).delayToSpawn = 1;
        }
    }
}
