namespace Content;

/// <summary>A place to which heavy vehicles come, one after the other, each for an advertisement or a ticket.</summary>
public static class VehicleSupply
{
    private const float CountdownHeight = 1.2f, PlaceRadius = 2.4f;

    public static readonly Template<SpawnVehicleController> Template = new("Vehicles/Supply", static () =>
    {
        var time = new Label("", Lettering.Number.At(46)) { Rect = new Rect() };
        var zone = Appearing.Grow();
        var countdown = Appearing.Grow();
        var mark = ChestRing.Mark(PlaceRadius);
        ChestRing.FadeInFights(mark);
        var board = new Signboard("Countdown", new Vector3(0, CountdownHeight, 0), new Vector2(190, 80),
            new Panel(Panels.Dark with { Radius = 34 }) { Rect = new Rect(170, 70), Children = { time } });
        zone.setInBegin = countdown.setInBegin = false;
        mark.Components.Add(zone);
        board.Node.Components.Add(countdown);
        return new Node
        {
            Components =
            {
                new SpawnVehicleController
                {
                    vehicleActivators = [Vehicles.Carrier, Vehicles.ModernTank, Vehicles.Tank], abVehicleActivators = [Vehicles.Robot],
                    delayForSpawn = 30, delayForRespawn = 60,
                    zoneAnimation = zone, timerAnimation = countdown, timerText = time,
                },
            },
            Children = { mark, board.Node },
        };
    });
}
